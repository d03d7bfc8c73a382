/*
 * Shows one feedback ticket from top to bottom: its status, the exchange with the staff, the
 * rating, who took it on, and the doctor's next step. DetailPage loads the ticket by id, and the
 * status text is turned into a FeedbackStatus once, which then decides what sections appear. The
 * id and the first trace entry go on to FeedbackBottom, which sends the doctor's answers.
 */
import { personalApi } from '@/api_repository';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { ExpandableText } from '@/base_business/page_parts/expandable_text/ExpandableText';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonListItem } from '@/ui_kit';
import { FeedBackAndAnswer } from '../exchange/FeedBackAndAnswer';
import { FeedbackStatus, FeedbackTool } from '../FeedbackTool';
import { FeedbackBottom } from './FeedbackBottom';
import { FeedbackStatusWidget } from './FeedbackStatusWidget';
import { Stars } from './Stars';
import './ticket-detail.css';

/** One feedback ticket, and what the doctor can do about it. */
export function PageFeedBackDetail({ id }: { id: number }) {
  return (
    <DetailPage title="反馈详情" id={id} load={(ticketId) => personalApi.workOrderDetail(ticketId)}>
      {(ticket) => {
        // The defaults keep the page drawable when fields are absent: without a trace the exchange
        // is empty, and trace[0] below is then undefined, so a follow-up opens without an earlier
        // exchange.
        const { trace = [], lastStatusTime = 0, startProcessTime = 0 } = ticket;
        // An absent status is converted as an empty text, so the sections below compare enum
        // values and never the raw string. For a ticket still to do, the handler is left out; the
        // rating appears only once it has been given.
        const status = FeedbackTool.stringToStatus(ticket.status ?? '');
        return (
          <>
            <FeedbackStatusWidget status={status} time={TimeUtil.getNowTimeFormat1IgnoreSS(lastStatusTime)} />
            <FeedBackAndAnswer trace={trace} />
            {status === FeedbackStatus.commentDone && <FeedbackComment score={ticket.evaluateScore} text={ticket.evaluateContent} />}
            {status !== FeedbackStatus.todo && (
              <AnswerInfo name={ticket.processAccountName} time={TimeUtil.getNowTimeFormat1IgnoreSS(startProcessTime)} />
            )}
            <FeedbackBottom id={id} status={status} exchange={trace[0]} />
          </>
        );
      }}
    </DetailPage>
  );
}

/**
 * Stars gets the score as it is, while the number beside it loses its fraction: 7.6 reads as 7. An
 * absent score counts as 0.
 */
function FeedbackComment({ score = 0, text = '' }: { score?: number; text?: string }) {
  return (
    <section className="detail-card ticket-rating">
      <h2 className="detail-heading">评价结果</h2>
      <p className="ticket-score">
        综合评分:
        <Stars score={score} />
        {Math.trunc(score)}分
      </p>
      <ExpandableText text={text} />
    </section>
  );
}

/**
 * Both rows only inform. An absent handler's name leaves the first hint empty.
 */
function AnswerInfo({ name = '', time }: { name?: string; time: string }) {
  return (
    <section className="detail-card ticket-handling">
      {CommonListItem.simpleListItem('受理人', { hint: name, showRedDot: false })}
      {CommonListItem.simpleListItem('受理时间', { hint: time, showRedDot: false })}
    </section>
  );
}
