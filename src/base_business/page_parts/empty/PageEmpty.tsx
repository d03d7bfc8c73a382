import { PageCommonEmptyNew } from './PageCommonEmptyNew';

/** The empty list of delivery addresses. */
export function PageEmpty() {
  return <PageCommonEmptyNew picture="images/empty_address.png" text="暂无地址" />;
}
