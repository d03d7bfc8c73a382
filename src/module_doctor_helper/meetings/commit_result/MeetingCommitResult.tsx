/*
 * Tells the doctor that the application was sent and offers two ways on: the details of the new
 * meeting, which take this page's place, or back to the first page.
 */
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar, WidgetImage } from '@/ui_kit';
import './commit-result.css';

interface Props {
  /** The new meeting. */
  meetingId: number;
}

export function MeetingCommitResult({ meetingId }: Props) {
  const page = useRoute();
  return (
    <div className="meeting-result">
      {NvrAppBar.getTitleAppBarNormal({ title: '提交成功' })}
      <section>
        {WidgetImage.asset('images/page_message_success.png')}
        <h2>提交成功</h2>
      </section>
      <footer>
        {CommonButton.borderButton(() => void nav.replace('/pageDoctorMeetingDetail', meetingId, page), '查看详情')}
        {CommonButton.singleConfirmButton(() => nav.popUntil('/'), { text: '回到首页' })}
      </footer>
    </div>
  );
}
