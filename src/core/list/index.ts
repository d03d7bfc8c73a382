export { KeyedList, type Keyed } from './KeyedList';
export { PagedList } from './PagedList';
export { RecordList, type Identified } from './RecordList';
export { SearchedList } from './SearchedList';
export { newest } from './newest';
