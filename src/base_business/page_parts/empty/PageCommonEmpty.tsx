import { PageCommonEmptyNew } from './PageCommonEmptyNew';

/** Kind 0 is any list, another kind a list of patients. */
export function PageCommonEmpty({ kind = 0 }: { kind?: number }) {
  return kind === 0 ? (
    <PageCommonEmptyNew picture="images/common_empty_icon.png" text="暂无内容" />
  ) : (
    <PageCommonEmptyNew picture="images/common_empty_patient_icon.png" text="暂无患者" />
  );
}
