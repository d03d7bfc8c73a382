/*
 * Shows a patient's blood glucose as a chart of the week above the paged list of records. The two
 * have separate requests: useWeek takes the week's request and shapes the answer with
 * glucoseLines, while useRecordList holds the controller behind the list. Pressing a row opens the
 * detail page with the record that is already there, so that page loads nothing.
 */
import { patientApi } from '@/api_repository';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { withDecimals } from '@/core/utils/withDecimals';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { ChartNumbersLine } from '../charts/ChartNumbersLine';
import { LineLegend } from '../charts/LineLegend';
import { HealthRecords, Measured } from '../HealthRecords';
import { PatientBloodGlucoseListController } from '../listControllers';
import { useWeek } from '../useWeek';
import { glucoseLines } from './glucoseLines';
import { PagePatientBloodGlucoseDetail } from './PagePatientBloodGlucoseDetail';

export function PagePatientBloodGlucoseList({ patientId }: { patientId: number }) {
  const records = useRecordList(() => new PatientBloodGlucoseListController(patientId));
  const lines = useWeek(patientId, patientApi.getBGByWeekData, glucoseLines);
  // The legend repeats the two colours set in glucoseLines, so a change has to be made in both
  // places. The chart's scale ends at 25, and a higher reading is drawn at that height.
  return (
    <div className="page health-page">
      {NvrAppBar.titleAppbar('血糖记录')}
      <section className="health-glucose">
        <h2>血糖图表</h2>
        <div className="health-legend">
          血糖（mmol/L）
          <LineLegend color="#FF8200" label="空腹" />
          <LineLegend color="#1890FF" label="饭后两小时" />
        </div>
        <div className="health-glucose-chart">
          <ChartNumbersLine data={lines} maxY={25} />
        </div>
      </section>
      <HealthRecords title="血糖记录（mmol/L）" records={records} detail={(record) => <PagePatientBloodGlucoseDetail record={record} />}>
        {({ timeInterval, num, result }) => <Measured label={timeInterval === 0 ? '空腹：' : '餐后两小时：'} value={withDecimals(num)} result={result} />}
      </HealthRecords>
    </div>
  );
}
