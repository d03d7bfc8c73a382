/*
 * Shows a meeting's data for reading: subject and patient, case history, test results, then
 * diagnosis, aim, times and invited doctors. Short values go through fact and longer parts get a
 * Heading, while attachments are read from the meeting's fields by readAttachments. The test
 * results appear only when there is a text or a file field to show.
 */
import type { MeetingDoctorDetailBodyModel } from '@/api_repository/models';
import { readAttachments } from '@/base_business/files/attachments/attachment';
import { AttachmentList } from '@/base_business/files/attachments/AttachmentList';
import { openPatientById } from '@/base_business/care/patients/openPatientById';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage, WidgetRowColumn } from '@/ui_kit';
import { InvitedDoctorsTable } from './InvitedDoctorsTable';

/** What the sponsor filled in when he called the meeting. */
export function MeetingFacts({ meeting }: { meeting: MeetingDoctorDetailBodyModel }) {
  const { title, patientId = 0, patientName, patientPhone, diagnosis, objective } = meeting;
  // The defaults keep the word "undefined" out of the joined times and give the table an empty
  // list when no doctors are named.
  const { hzTime = 0, hzStartTime = '', hzEndTime = '', hzType, urgency, involvedList = [] } = meeting;
  // One day stands before both times, as the application form demands that a meeting start and end
  // on the same day.
  const day = TimeUtil.getNowTimeFormat3(hzTime);
  return (
    <>
      <section>
        {fact('会诊主题', title)}
        {fact('会诊患者', patientName, () => void openPatientById(patientId, { isReadOnly: true }))}
        {fact('手机号   ', patientPhone)}
      </section>
      <section>
        <Heading isRequired text="简要病历" />
        {meeting.briefCase && <p className="meeting-text">{meeting.briefCase}</p>}
        <AttachmentList files={readAttachments(meeting.briefCaseFiles)} isCompact />
      </section>
      {(meeting.result || meeting.resultFiles) && (
        <section>
          <Heading text="辅助检查结果" />
          {meeting.result && <p className="meeting-text">{meeting.result}</p>}
          <AttachmentList files={readAttachments(meeting.resultFiles)} isCompact />
        </section>
      )}
      <section>
        {fact('初步诊断', diagnosis)}
        <Heading isRequired text="会议目的" />
        <p className="meeting-text">{objective}</p>
        {fact('开始时间', `${day} ${hzStartTime}`)}
        {fact('结束时间', `${day} ${hzEndTime}`)}
        {fact('会诊方式', hzType === 'OFFLINE' ? '线下' : '线上')}
        {fact('紧急程度', urgency === 'URGENCY' ? '紧急' : '普通')}
        <Heading isRequired text="意向会诊专家" />
        <InvitedDoctorsTable doctors={involvedList} />
      </section>
    </>
  );
}

/**
 * As a const it exists only once the module has run, which is early enough for drawing; a call
 * above this line at load time would throw. A missing value is shown as an empty text.
 */
const fact = (label: string, value = '', onClick?: () => void) =>
  WidgetRowColumn.buildRowWithStarText(false, true, label, value, { hint: '', isRightAlignmentLeft: true, onClick });

function Heading({ text, isRequired = false }: { text: string; isRequired?: boolean }) {
  return (
    <h2 className="meeting-heading">
      {isRequired && WidgetImage.asset('images/common_star_tip_icon.png')}
      {text}
    </h2>
  );
}
