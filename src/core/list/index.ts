export { PagedList } from './PagedList';
export { newest } from './newest';
