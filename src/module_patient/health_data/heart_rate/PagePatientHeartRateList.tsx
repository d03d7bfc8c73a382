/*
 * Shows a patient's heart rate as one line over the week, above the paged list of records. useWeek
 * fetches the week and shapes it with draw, and the list asks for its pages through
 * PatientHeartRateListController. A pressed row hands its record to the detail page, which needs
 * no request of its own.
 */
import { patientApi } from '@/api_repository';
import type { HeartRateListRespModel } from '@/api_repository/models';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { ChartNumbersLine, type LineData } from '../charts/ChartNumbersLine';
import { HealthRecords, Measured } from '../HealthRecords';
import { PatientHeartRateListController } from '../listControllers';
import { pointOf } from '../pointOf';
import { useWeek } from '../useWeek';
import { PagePatientHeartRateDetail } from './PagePatientHeartRateDetail';

/**
 * The chart takes a list of lines, so the single line is wrapped in an array.
 */
const draw = (week: HeartRateListRespModel[]): LineData[] => [
  { name: '心率', color: '#FF9800', data: week.map(({ recordTime, rate }) => pointOf(recordTime, rate)) },
];

export function PagePatientHeartRateList({ patientId }: { patientId: number }) {
  const records = useRecordList(() => new PatientHeartRateListController(patientId));
  const lines = useWeek(patientId, patientApi.getHRByWeekData, draw);
  // The scale ends at 200: a rate of 215 is drawn at 200, while the tooltip still says 215.
  return (
    <div className="page health-page">
      {NvrAppBar.titleAppbar('心率记录')}
      <section className="health-chart">
        <ChartNumbersLine data={lines} maxY={200} />
      </section>
      <HealthRecords title="心率记录" records={records} isDivided detail={(record) => <PagePatientHeartRateDetail record={record} />}>
        {({ rate, result }) => <Measured label="心率：" value={rate} result={result} />}
      </HealthRecords>
    </div>
  );
}
