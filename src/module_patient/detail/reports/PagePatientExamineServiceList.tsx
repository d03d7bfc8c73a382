/*
 * Lists a patient's examination reports as rows with a title and a creation time. The rows are
 * fetched by page number through PatientReportListController and drawn by PagedListView. Pressing
 * a row pushes the detail route with the report's id and nothing else, so that page has to start
 * from the id alone.
 */
import type { PatientEntity } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { PatientReportListController } from './PatientReportListController';
import './reports.css';

export function PagePatientExamineServiceList({ patient }: { patient: PatientEntity }) {
  const reports = useRecordList(() => new PatientReportListController(patient));
  return (
    <section className="reports">
      <h2>检测报告</h2>
      <PagedListView list={reports} className="reports-rows">
        {({ id, reportTitle = '', createTime }) => (
          <button key={id} type="button" className="reports-row" onClick={() => void nav.push('/pageExamineServiceDetail', id)}>
            <span>{reportTitle}</span>
            <time>{TimeUtil.getNowTimeFormatAll(createTime)}</time>
          </button>
        )}
      </PagedListView>
    </section>
  );
}
