import { SearchFieldWidget } from '@/ui_kit';
import { openPatientQuery } from './PatientQueryPage';

/** Opens what it finds on a page of its own; emptied, everybody. */
export function PatientSearchField({ doctorAccountId }: { doctorAccountId: number }) {
  return (
    <SearchFieldWidget
      hint="输入姓名/疾病/手机号搜索"
      showSearch
      onDemandOnly
      onChanged={(keyWord) => openPatientQuery({ keyWord, doctorAccountId })}
    />
  );
}
