/*
 * Lays out the form of a medical record and decides how the doctor gets out of it. The texts live
 * in the bloc, which a draft keeps, so the fields write to its controllers and the observer
 * redraws when the diagnosis changes. There are three ways out: signing checks and submits the
 * record, cancelling drops the changes, and going back saves them unsigned. Finishing the draft is
 * the last step of each. Taps and edits of the fixed fields are logged along the way.
 */
import { observer } from 'mobx-react-lite';
import type { IllnessDocumentBodyModel, OrderItemEntity } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents, type OperationEvent } from '@/base_business/doctor/operation_log/operationEvents';
import { LetterHead } from '@/base_business/care/papers/LetterHead';
import { patientRow } from '@/base_business/care/papers/patientRow';
import { saveAndLeave } from '@/base_business/care/papers/saveAndLeave';
import { pickDiagnosis } from '@/base_business/care/prescriptions/diagnoses';
import { signedByServer } from '@/base_business/web/signing/signedByServer';
import { nav, useRoute } from '@/core/navigation';
import { askFirst, KeyboardConfig, NvrAppBar, ToastUtil, WidgetButton } from '@/ui_kit';
import { examinationKeys, recordTexts, type RecordText } from '../recordTexts';
import { IllnessHistoryCreateBloc, isRequired } from './IllnessHistoryCreateBloc';
import { DiagnosisRow, RecordField } from './RecordField';

interface Props {
  record: IllnessDocumentBodyModel;
  /**
   * Without an order the letterhead is left out, and the log and the draft's name use 0 in place
   * of its id.
   */
  order?: OrderItemEntity;
}

const events = operationEvents.recordEditor;

/**
 * Besides the event, an entry holds props that go to RecordField as they are; a new text of the
 * record needs an entry here, or the type check fails.
 */
const fields: Record<RecordText, { lines: number; event: OperationEvent; isNumber?: boolean }> = {
  chiefComplained: { lines: 10, event: events.complaint },
  ownIllHistory: { lines: 3, event: events.formerIllnesses },
  heartRate: { lines: 1, event: events.heartRate, isNumber: true },
  systolicPressure: { lines: 1, event: events.systolicPressure, isNumber: true },
  diastolicPressure: { lines: 3, event: events.diastolicPressure, isNumber: true },
  suggest: { lines: 8, event: events.advice },
};

export const CreateViewBody = observer(function CreateViewBody({ record, order }: Props) {
  const route = useRoute();
  // The phrase page builds the name of its own draft on this one.
  const draftOf = `medical record of order ${order?.id ?? 0}`;
  const { form: bloc, isChanged, finish } = useDraft({
    of: draftOf,
    create: () => new IllnessHistoryCreateBloc(record, order),
    isKeptSilently: true,
  });
  const note = (event: OperationEvent) => MobClickAgentHelper.onEvent(order?.id ?? 0, order?.prescriptionOrderId ?? 0, event);

  const sign = async () => {
    note(events.signature);
    // The first complaint stops the signature before anything is sent; the form stays open as it
    // is.
    if (bloc.complaint) {
      ToastUtil.show(bloc.complaint);
      return;
    }
    const submitted = await bloc.submit();
    // Nothing came back, and the doctor has been told why; the form and its draft remain for
    // another try.
    if (!submitted) return;
    // Read before finish, which closes this page and so changes what is on top. If the doctor went
    // elsewhere while the request ran, the draft still ends, but neither the toast nor the
    // signature page breaks in on him.
    const isAwaited = nav.top === route;
    finish();
    if (!isAwaited) return;
    const { shortUrl } = submitted;
    // The server may have signed already, in which case there is no page to open; otherwise
    // shortUrl is the address of the signature page.
    if (shortUrl === signedByServer) ToastUtil.show('提交成功');
    else DoctorHelper.toNativeSignWebView('病历签名', shortUrl);
  };

  // Unlike going back, this saves nothing: once the doctor agrees, the changes are gone. An
  // unchanged form closes without a question.
  const cancel = () => {
    note(events.cancel);
    if (isChanged()) askFirst('修改尚未保存，确定放弃？', finish);
    else finish();
  };

  // The question comes even when nothing was changed, since the record is unsigned either way.
  // `leave` is declared below, which works because it is not read until the doctor goes back.
  const askToLeave = () => askFirst('您的病历未签名，确定退出？', leave);
  const leave = () => {
    // An empty record would stand in the chat as a card.
    if (isChanged()) void saveAndLeave({ paper: '病历', route, save: () => bloc.save(), finish });
    else finish();
  };

  const diagnose = async () => {
    note(events.diagnosis);
    const diagnosis = await pickDiagnosis();
    // Name and id are replaced together, because the record cannot be signed with one of them
    // missing. Closing the choice without a diagnosis keeps the former one.
    if (diagnosis) bloc.set({ diagnosis: { name: diagnosis.name ?? '', id: diagnosis.id ?? '' } });
  };

  const fillInQuickly = async () => {
    const text = await nav.push<string>('/page_illness_suggest', { text: bloc.texts.ownIllHistory.text, draftOf });
    // An empty text is an answer too and clears the field; undefined means that the page closed
    // without saving, and the field keeps its words.
    if (text !== undefined) bloc.texts.ownIllHistory.setText(text);
  };

  const field = (key: RecordText) => {
    // `event` is taken out since RecordField gets the rest of the entry as props. onChanged merely
    // logs; the words themselves reach the bloc through the controller.
    const { event, ...shape } = fields[key];
    return <RecordField key={key} label={recordTexts[key]} controller={bloc.texts[key]} {...shape} onChanged={() => note(event)} />;
  };

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '写病历', onBackClickCallback: askToLeave })}
      <main className="prescription-body">
        {order && (
          <LetterHead
            hospital="Nuvarel互联网医院"
            title="电子病历笺"
            rows={[patientRow(order.patientName, order.patientSex, order.patientAge)]}
          />
        )}
        <section className="prescription-card prescription-form record-section">
          <h2>病史</h2>
          {field('chiefComplained')}
          <div className="record-history">
            {field('ownIllHistory')}
            <button type="button" onClick={() => void fillInQuickly()}>
              快速填写
            </button>
          </div>
        </section>
        <section className="prescription-card prescription-form record-section">
          <h2>{bloc.isCustom ? record.template?.groupTitle : '体查辅查'}</h2>
          <DiagnosisRow name={bloc.diagnosis.name} onTap={() => void diagnose()} />
          {bloc.isCustom
            ? bloc.templateFields.map(({ field: { fieldName = '', fieldType = 'TEXT', lengthLimit, ...rest }, value }, index) => (
                <RecordField
                  key={index}
                  label={fieldName}
                  controller={value}
                  isRequired={isRequired(rest)}
                  isNumber={fieldType !== 'TEXT'}
                  maxLength={lengthLimit}
                />
              ))
            : examinationKeys.map(field)}
        </section>
        <div className="prescription-submit">{WidgetButton.getBtnOldNormal(() => void sign(), '病历签名')}</div>
        <div className="record-cancel">{WidgetButton.getBtnNormalWhiteBlack(cancel, '取消')}</div>
      </main>
      {KeyboardConfig.buildDoneForIOSConfig()}
    </div>
  );
});
