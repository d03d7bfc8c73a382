/*
 * Shows a patient's health archive in three sections: histories, diagnoses and habits. A cubit
 * made for the patient id fetches the answer, AnswerView waits for it, and Archive turns the
 * record into label and value rows that Rows draws alike for all sections. The same component
 * serves as a bare tab or as a full page with a title bar.
 */
import { Fragment, type ReactNode } from 'react';
import type { HealthDocObjEntity, HealthIllnessHistoryNamesEntity, HealthIllnessNamesEntity, PatientEntity } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { W } from '@/core/screen';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { WidgetDivider } from '@/ui_kit/layout/WidgetDivider';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { HealthArchivesCubit } from '../patientCubits';
import './archives.css';

export interface ArchiveArguments {
  patientId: number;
  /** 0: a tab of the patient's page; otherwise a page with a title of its own. */
  showType: number;
  patientEntity?: PatientEntity;
}

export function PatientTabHealthArchives({ arguments: { patientId, showType } }: { arguments: ArchiveArguments }) {
  const cubit = useOwned(() => new HealthArchivesCubit(patientId));
  const archive = <AnswerView cubit={cubit}>{({ data }) => <Archive {...data?.healthDocObj} />}</AnswerView>;
  // Inside the patient's page the title bar is already there, so the tab returns the content
  // alone.
  if (showType === 0) return archive;
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '健康档案' })}
      {archive}
    </div>
  );
}

/**
 * Every field may be absent: an answer without a record spreads to no props, and the sections
 * still draw, with no diagnoses and blank habits.
 */
function Archive({ disease, diagnoses = [], ...habits }: Partial<HealthDocObjEntity>) {
  return (
    <div className="archive">
      <section>
        <Rows rows={historiesOf(disease)} />
      </section>
      <section>
        <h2>确诊疾病</h2>
        <Rows rows={diagnoses.flatMap(diagnosisRows)} />
      </section>
      <section>
        <h2>生活方式</h2>
        <Rows rows={habitsOf(habits)} />
      </section>
    </div>
  );
}

/**
 * An undefined value is allowed and is drawn as an empty text.
 */
type Row = readonly [label: string, value: string | undefined];

/**
 * The label is the React key, so labels must differ within one section. The divider comes before
 * each row but the first, which leaves none at the end.
 */
function Rows({ rows }: { rows: Row[] }): ReactNode {
  return rows.map(([label, value = ''], index) => (
    <Fragment key={label}>
      {index > 0 && WidgetDivider.getDivider('var(--outline)')}
      <div className="archive-row">{WidgetSmall.layoutRowLeftLeftText(label, W(90), value)}</div>
    </Fragment>
  ));
}

function historiesOf(disease: Partial<HealthIllnessHistoryNamesEntity> = {}): Row[] {
  // The flag decides, not the text: 0 or undefined gives "无" even if a text exists, while a set
  // flag without a text leaves the value blank.
  const told = (flag: number | undefined, text: string | undefined) => (flag ? text : '无');
  return [
    ['既往病史', told(disease.ownIllHistory, disease.ownIllHistoryText)],
    ['过敏史', told(disease.allergyHistory, disease.allergyHistoryText)],
    ['家族遗传史', told(disease.familyHistory, disease.familyHistoryText)],
    ['肝功能异常', told(disease.liverFunction, disease.liverFunctionText)],
    ['肾功能异常', told(disease.kidneyFunction, disease.kidneyFunctionText)],
  ];
}

/**
 * Two rows for each diagnosis, numbered from 1: index 1 gives "确诊日期2" and "临床诊断2". The number also
 * keeps the labels unique as keys.
 */
const diagnosisRows = ({ diagnose, diagnoseDate }: HealthIllnessNamesEntity, index: number): Row[] => [
  [`确诊日期${index + 1}`, diagnoseDate],
  [`临床诊断${index + 1}`, diagnose],
];

const habitsOf = (habits: Partial<HealthDocObjEntity>): Row[] => [
  ['锻炼方式', habits.exerciseWay],
  ['锻炼强度', habits.exerciseStrength],
  ['锻炼频次', habits.exerciseFrequency],
  ['每次锻炼时间', habits.exerciseTime],
  ['睡眠时长', habits.sleepTime],
  ['睡眠状况', habits.sleepState],
  ['饮食习惯', habits.dietHabit],
];
