/*
 * Lets the doctor fill in and send a meeting application. useDraft supplies the form object; the
 * pickers open a page or dialog and write what comes back into the form, whose observed choices
 * redraw the page. Submitting asks form.complaint first, then sends, forgets the draft and moves
 * to the result page. A back step compares the form with what was kept and asks before changes are
 * dropped.
 */
import { observer } from 'mobx-react-lite';
import type { PatientEntity, SearchDoctorListItemModel } from '@/api_repository/models';
import { CalendarTool } from '@/base_business/page_parts/date_pickers/CalendarTool';
import { turnTo } from '@/base_business/forms/drafts/turnTo';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { pickDiagnosis } from '@/base_business/care/prescriptions/diagnoses';
import { LocalCacheNames } from '@/core/config';
import { nav, useBackHandler, useRoute } from '@/core/navigation';
import { stringifyJson } from '@/core/records';
import { askFirst } from '@/ui_kit/dialogs/askFirst';
import { CheckBoxCommonManyWidget, CommonButton, KeyboardConfig, NvrAppBar, ToastUtil, WidgetRowColumn, WidgetTextField } from '@/ui_kit';
import { Attachments } from './Attachments';
import { DoctorMeetingCommitBloc } from './DoctorMeetingCommitBloc';
import { InvitedDoctors } from './InvitedDoctors';
import './application.css';

const label = (name: string) => WidgetRowColumn.buildRowWithStarText(false, true, name, '', { hint: '' });
const select = (name: string, value: string, onClick: () => void) =>
  WidgetRowColumn.buildRowWithStarText(true, true, name, value, { hint: '请选择', onClick });
const radio = (name: string, options: string[], selected: number, onChanged: (index: number) => void) =>
  WidgetRowColumn.buildRowWithStarText(false, true, name, '', { content: <CheckBoxCommonManyWidget selected={selected} options={options} onChanged={onChanged} /> });

/**
 * Five minutes, added to the present time for both start and end. The form itself only refuses a
 * start that has already passed.
 */
const earliestStartMs = 300_000;

/** The doctor calls colleagues to a meeting about one of his patients. */
export const DoctorMeetingCommitPage = observer(function DoctorMeetingCommitPage() {
  const route = useRoute();
  const { form, forget } = useDraft({
    of: 'meeting application',
    create: () => new DoctorMeetingCommitBloc(),
    isKeptSilently: true,
    ownKey: LocalCacheNames.getMeetingCommitCache(),
  });
  const { patient, diagnosis, start, end, hzType, urgency, doctors } = form.choices;

  const pickPatient = async () => {
    const chosen = await nav.push<PatientEntity>('/patientListWithSelectPage');
    // Without a choice, or when turnTo says no, the rest is skipped and the patient stays.
    if (!chosen || !(await turnTo(chosen, form, () => form.put({})))) return;
    // Comes after turnTo, which is given the emptying of the form: a later put({}) would wipe out
    // the new patient too.
    form.choose({ patient: chosen });
    form.phone.setText(chosen.phone);
  };
  const diagnose = async () => {
    const chosen = await pickDiagnosis();
    // A diagnosis without a name counts as none, and complaint will ask for it again.
    if (chosen) form.choose({ diagnosis: chosen.name ?? '' });
  };
  const pickTime = (name: 'start' | 'end') =>
    CalendarTool.showTimeSelectDialogFull(new Date(Date.now() + earliestStartMs), (text, millis) => form.choose({ [name]: { text, millis } }));
  const invite = async () => {
    // Coming back without a choice gives an empty list, which leaves the invited doctors as they
    // are.
    form.invite((await nav.push<readonly SearchDoctorListItemModel[]>('/pageMeetingSearchDoctor')) ?? []);
  };

  // Only "临时保存" keeps the changes; what was saved before stays.
  useBackHandler(() => {
    // content is a new object at each read, so the two are compared as text. Equal texts mean
    // nothing would be lost, and the back step needs no question.
    if (nav.isBlocked() || stringifyJson(form.content) === stringifyJson(form.kept)) return false;
    askFirst('修改尚未保存，确定放弃？', () => {
      form.put(form.kept.toJson());
      route.close();
    });
    return true;
  });
  // Unlike the back step, it closes the page without putting form.kept back, so the changes stay
  // in the form.
  const save = () => {
    ToastUtil.show('保存成功');
    route.close();
  };
  const submit = async () => {
    if (form.complaint) return ToastUtil.show(form.complaint);
    const id = await form.submit();
    // Without an id the draft stays for another try. An id of 0 still means sent, hence the
    // comparison with undefined.
    if (id === undefined) return;
    forget();
    // The doctor may have opened another page while the request ran. The result page must not take
    // its place, so then this page closes and a toast tells of the success.
    if (nav.top === route) void nav.replace('/pageMeetingCommitResult', id, route);
    else {
      route.close();
      ToastUtil.show('提交成功');
    }
  };

  return (
    <div className="page meeting-application">
      {NvrAppBar.getTitleAppBarNormal({ title: '发起会诊', onBackClickCallback: () => nav.back() })}
      <main>
        <section>
          {WidgetRowColumn.buildRowWithStarInput(form.theme, 20, '会诊主题')}
          {select('会诊患者', patient?.patientName ?? '', () => void pickPatient())}
          {WidgetRowColumn.buildRowWithStarInput(form.phone, 11, '手机号', { textInputType: 'tel' })}
        </section>
        <section>
          {label('简要病历')}
          {WidgetTextField.getBigTextField(form.briefCase, { label: '简要病历' })}
          <Attachments form={form} list="briefCaseFiles" />
        </section>
        <section>
          <h2>辅助检查结果</h2>
          {WidgetTextField.getBigTextField(form.result, { label: '辅助检查结果' })}
          <Attachments form={form} list="resultFiles" />
        </section>
        <section>
          {select('初步诊断', diagnosis, () => void diagnose())}
          {label('会议目的')}
          {WidgetTextField.getBigTextField(form.objective, { label: '会议目的' })}
          {select('开始时间', start?.text ?? '', () => pickTime('start'))}
          {select('结束时间', end?.text ?? '', () => pickTime('end'))}
          {radio('会诊方式', ['线上', '线下'], hzType, (index) => form.choose({ hzType: index }))}
          {radio('紧急程度', ['普通', '紧急'], urgency, (index) => form.choose({ urgency: index }))}
          {select('意向会诊专家', '', () => void invite())}
          <InvitedDoctors doctors={doctors} onRemove={(doctor) => form.uninvite(doctor)} />
        </section>
        <footer>
          {CommonButton.borderButton(save, '临时保存')}
          {CommonButton.singleConfirmButton(() => void submit(), { text: '提交会诊记录' })}
        </footer>
      </main>
      {KeyboardConfig.buildDoneForIOSConfig()}
    </div>
  );
});
