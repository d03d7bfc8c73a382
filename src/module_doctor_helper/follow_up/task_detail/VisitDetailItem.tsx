/*
 * Holds the cards from which both follow-up detail pages are put together. Each section is a
 * function from a task to its markup and keeps no state, so a page picks the ones it needs and
 * sets their order. Three of them lead elsewhere: to the patient's record, to the form in a web
 * view and to the conversation; the others only show values of the task.
 */
import type { ReactNode } from 'react';
import type { RecentListBean } from '@/api_repository/models';
import { openPatientById } from '@/base_business/care/patients/openPatientById';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';
import { ThreeDayCheck } from '../task_list/ThreeDayCheck';
import { VisitPatient } from '../task_list/VisitPatient';
import { openVisitChat } from './openVisitChat';
import { openVisitForm } from './openVisitForm';
import './task-detail.css';

/**
 * The shape of a React component, which is why the static fields can be written as tags such as
 * VisitDetailItem.basicInfo.
 */
type Section = (props: { task: RecentListBean }) => ReactNode;

/** The sections of a follow-up task's page. */
export class VisitDetailItem {
  static readonly basicInfo: Section = ({ task }) => (
    <button type="button" className="follow-up-card visit-row" onClick={() => void openPatientById(task.patientId ?? 0)}>
      <VisitPatient task={task} hint="查看档案" />
    </button>
  );

  /**
   * The time the visit began wins over the planned one. The fallback uses || so that a beginTime
   * of 0 counts as not begun, as a missing one does. The day badge goes by expectTimeStr alone: 1
   * gives 明天, while 3 or -1 gives none.
   */
  static readonly dateInfo: Section = ({ task: { beginTime, expectTime = 0, expectTimeStr } }) => (
    <div className="follow-up-card visit-row">
      随访执行时间
      <span className="visit-row-value">{TimeUtil.getNowTimeFormat1({ milliseconds: beginTime || expectTime })}</span>
      <ThreeDayCheck days={expectTimeStr} />
    </div>
  );

  /** What the follow-up is about: a drug that the patient bought, or the plan. */
  static readonly medicineInfo: Section = ({ task: { drugId, drugName, drugNum = 0, drugPurchaseTime = 0, planName = '随访服务' } }) => (
    <section className="follow-up-card visit-section">
      <h2>关键词</h2>
      {drugId ? (
        <>
          <p className="visit-drug">
            {drugName}
            <span>x{drugNum}</span>
          </p>
          <p className="visit-drug-time">购药时间：{TimeUtil.getNowTimeFormat3(drugPurchaseTime)}</p>
        </>
      ) : (
        <p>{planName}</p>
      )}
    </section>
  );

  static readonly tipInfo: Section = ({ task }) => (
    <section className="follow-up-card visit-section">
      <h2>随访描述</h2>
      <p>{task.imDesc}</p>
    </section>
  );

  /**
   * The form opens to be looked at, so the boolean that openVisitForm resolves with is not used
   * here.
   */
  static readonly checkForm: Section = ({ task }) => <OpeningRow title="随访表单" onTap={() => void openVisitForm('detail', task.id)} />;

  /**
   * With isOver the chat is given visitStatus 3, and as no first words are passed, it has nothing
   * to send by itself.
   */
  static readonly conversationHistory: Section = ({ task }) => (
    <OpeningRow title="随访对话记录" onTap={() => void openVisitChat(task, { isOver: true })} />
  );
}

const OpeningRow = ({ title, onTap }: { title: string; onTap: () => void }) => (
  <button type="button" className="follow-up-card visit-row" onClick={onTap}>
    {title}
    <span className="visit-row-hint">查看</span>
    {WidgetImage.asset('images/common_to_right.png')}
  </button>
);
