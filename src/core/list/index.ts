export { KeyedList, type Keyed } from './KeyedList';
export { PagedList } from './PagedList';
export { newest } from './newest';
