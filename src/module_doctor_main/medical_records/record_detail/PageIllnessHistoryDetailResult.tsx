/*
 * Shows a stored record as a letter that cannot be edited. The arguments pass through a check for
 * an id, then RecordPage loads the record and offers a retry when that fails, and the body lays it
 * out in cards. Which examination rows appear depends on whether the record follows a department's
 * own template. The signed document is not loaded here but opened on a page of its own.
 */
import type { ReactNode } from 'react';
import type { IllnessDocumentBodyModel } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents } from '@/base_business/doctor/operation_log/operationEvents';
import { LetterHead } from '@/base_business/care/papers/LetterHead';
import { patientRow } from '@/base_business/care/papers/patientRow';
import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';
import { S, W } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar, WidgetButton, WidgetSmall, WidgetText } from '@/ui_kit';
import { RecordPage } from '../RecordPage';
import { examinationKeys, recordTexts } from '../recordTexts';
import './record-detail.css';

export interface RecordDetailArguments {
  /**
   * Missing or 0 leads to the empty page.
   */
  caseHistoryId?: number;
  /** The signed document; a card of the chat may lack it. */
  signUrl?: string;
}

const title = '电子病历';

/** A signed record, to be read. */
export function PageIllnessHistoryDetailResult({ caseHistoryId, signUrl = '' }: RecordDetailArguments) {
  // This has to come before RecordPage, which takes the id 0 for a new record and would show the
  // server's empty form as if it were a signed one.
  if (!caseHistoryId) {
    return (
      <div className="page prescription-page">
        {NvrAppBar.getTitleAppBarNormal({ title })}
        <PageCommonEmpty />
      </div>
    );
  }
  return (
    <RecordPage title={title} caseHistoryId={caseHistoryId}>
      {(record) => (
        <div className="page prescription-page">
          {NvrAppBar.getTitleAppBarNormal({ title })}
          <DetailResultBody record={record} url={signUrl} />
        </div>
      )}
    </RecordPage>
  );
}

function DetailResultBody({ record, url }: { record: IllnessDocumentBodyModel; url: string }) {
  const { serialNo, patientName, patientSex, patientAge, signTime = 0, diagnose = '', chiefComplained, ownIllHistory } = record;
  // The tap is logged even when there is no document; without a url nothing opens.
  const showOriginal = () => {
    MobClickAgentHelper.onEvent(0, 0, operationEvents.record.original);
    if (url) void nav.push('/pagePdfToPicsView', { title: '原始病历', url });
  };
  const original = WidgetButton.getBtnNormal('#fff', WidgetText.getTextNormal('原始病历', { color: 'var(--text)', fontSize: S(12) }), showOriginal, {
    borderColor: 'var(--outline)',
    radius: 12,
    size: { width: W(68), height: W(24) },
  });
  return (
    <main className="prescription-body">
      <LetterHead
        hospital="Nuvarel互联网医院"
        title="电子病历笺"
        action={original}
        rows={[
          [['编号', serialNo]],
          patientRow(patientName, patientSex, patientAge),
          [['病历日期', TimeUtil.getNowTimeFormat1IgnoreSS(signTime)]],
        ]}
      />
      <section className="prescription-card">
        <h2>诊断</h2>
        {WidgetButton.getBtnIllnessName(diagnose)}
      </section>
      <Card title="病史" rows={[[recordTexts.chiefComplained, chiefComplained], [recordTexts.ownIllHistory, ownIllHistory]]} />
      <Card title="体查辅查" rows={examinationOf(record)} />
      <Card rows={[['医师', ConfigGlobal.currentUser?.doctorName]]} />
    </main>
  );
}

/**
 * Either half may be missing in the record; Card then shows an empty text in its place.
 */
type Row = [label: string | undefined, value: string | undefined];

function examinationOf(record: IllnessDocumentBodyModel): Row[] {
  // A custom record lists the template's fields in their stored order, in place of the fixed
  // examinations. Its diagnosis still shows in the section above, which both kinds share.
  if (record.emrType === 'CUSTOM') return (record.template?.templateFields ?? []).map(({ fieldName, value }) => [fieldName, value]);
  // Gives five rows: the diagnosis, then heart rate, the two pressures and the advice, labelled as
  // in the form. The annotation on the callback keeps the pair a tuple; otherwise it would widen
  // to an array that does not fit Row.
  return [['诊断', record.diagnose], ...examinationKeys.map((key): Row => [recordTexts[key], record[key]])];
}

/**
 * Rows are keyed by position because the names of template fields may repeat. Without a title the
 * card has no heading, as with the doctor's name.
 */
const Card = ({ title: heading, rows }: { title?: string; rows: Row[] }): ReactNode => (
  <section className="prescription-card record-card-rows">
    {heading && <h2>{heading}</h2>}
    {rows.map(([label = '', value = ''], index) => (
      <div key={index}>{WidgetSmall.layoutRowLeftLeftText(label, W(120), value)}</div>
    ))}
  </section>
);
