/*
 * Lists a patient's weight records and puts a result card for the first of them on top. The card
 * and the detail page both take their contents from `weightResult`, so they show the same gauge
 * and values for a record.
 */
import { observer } from 'mobx-react-lite';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { withDecimals } from '@/core/utils/withDecimals';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { HealthResult } from '../HealthDetail';
import { HealthRecords, Measured } from '../HealthRecords';
import { PatientWeightListController } from '../listControllers';
import { PagePatientWeightDetail } from './PagePatientWeightDetail';
import { weightResult } from './weightResult';

export const PagePatientWeightList = observer(function PagePatientWeightList({ patientId }: { patientId: number }) {
  const records = useRecordList(() => new PatientWeightListController(patientId));
  // The first item is taken as the latest; nothing is sorted here. It is undefined while the list
  // is empty, and then the card is left out.
  const [latestWeight] = records.items;
  return (
    <div className="page health-page">
      {NvrAppBar.titleAppbar('体重记录')}
      {latestWeight && <HealthResult {...weightResult(latestWeight)} />}
      <HealthRecords title="体重记录" records={records} detail={(record) => <PagePatientWeightDetail record={record} />}>
        {({ bmi, result }) => <Measured label="BMI：" value={withDecimals(bmi)} result={result} />}
      </HealthRecords>
    </div>
  );
});
