import type { RecentListBean } from '@/api_repository/models';
import { CommonWidget } from '@/base_business/CommonWidget';
import { useRoute } from '@/core/navigation';
import { openVisitForm } from './openVisitForm';
import './task-detail.css';

/** After a visit by phone the doctor writes down what he heard, and the task is done. */
export function PhoneVisitForm({ task }: { task: RecentListBean }) {
  const page = useRoute();
  const fillIn = async () => {
    if (await openVisitForm('fill', task.id)) page.close();
  };
  return (
    <p className="phone-visit-form">
      <span style={CommonWidget.tapTextStyle(false, 'var(--text-faint)')}>已完成电话随访，录入随访资料</span>
      <button type="button" style={CommonWidget.tapTextStyle(true, 'var(--green)')} onClick={() => void fillIn()}>
        完成随访
      </button>
    </p>
  );
}
