export { KeyedList, type Keyed } from './KeyedList';
export { PagedList } from './PagedList';
export { RecordList, type Identified } from './RecordList';
export { SearchedList } from './SearchedList';
export { WholeList } from './WholeList';
export { newest } from './newest';
