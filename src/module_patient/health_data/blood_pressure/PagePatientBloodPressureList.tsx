/*
 * Shows a patient's blood pressure as two lines over the week, above the paged list of records.
 * useWeek fetches the week and shapes it with draw, while the list has its own request in
 * PatientBloodPressureListController. A row shows a verdict for each of its two values, from
 * highResult and lowResult; the detail page it opens goes by the record's single result.
 */
import { patientApi } from '@/api_repository';
import type { BloodPressureListRespModel } from '@/api_repository/models';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { ChartNumbersLine, type LineData } from '../charts/ChartNumbersLine';
import { HealthRecords, Measured } from '../HealthRecords';
import { PatientBloodPressureListController } from '../listControllers';
import { pointOf } from '../pointOf';
import { useWeek } from '../useWeek';
import { PagePatientBloodPressureDetail } from './PagePatientBloodPressureDetail';

/**
 * Each record gives one point to both lines, with the same time: 128 over 82 becomes 128 on the
 * first line and 82 on the second, above the same day. Defined outside the component, the function
 * stays the same from one render to the next.
 */
const draw = (week: BloodPressureListRespModel[]): LineData[] => [
  { name: '收缩压', color: '#FF9800', data: week.map(({ recordTime, high }) => pointOf(recordTime, high)) },
  { name: '舒张压', color: '#2196F3', data: week.map(({ recordTime, low }) => pointOf(recordTime, low)) },
];

export function PagePatientBloodPressureList({ patientId }: { patientId: number }) {
  const records = useRecordList(() => new PatientBloodPressureListController(patientId));
  const lines = useWeek(patientId, patientApi.getBPByWeekData, draw);
  return (
    <div className="page health-page">
      {NvrAppBar.titleAppbar('血压记录')}
      <section className="health-chart">
        <ChartNumbersLine data={lines} maxY={200} />
      </section>
      <HealthRecords title="血压测量记录" records={records} isDivided detail={(record) => <PagePatientBloodPressureDetail record={record} />}>
        {({ high, highResult, low, lowResult }) => (
          <>
            <Measured label="收缩压：" value={high} result={highResult} />
            <Measured label="舒张压： " value={low} result={lowResult} />
          </>
        )}
      </HealthRecords>
    </div>
  );
}
