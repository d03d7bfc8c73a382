/*
 * Runs the life of a support ticket: submitted, taken, answered, confirmed and finally evaluated.
 * The doctor's requests drive some steps, and two timers play the staff for the others. Each
 * handler checks the ticket's status before moving it on, since the steps must come in this order.
 * A doctor who isn't satisfied can submit again on an answered ticket, which starts the staff
 * timers anew.
 */
import type { Ticket, TicketStatus } from '../data/feedback';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const answers = '您好，您反馈的问题已处理，请重新打开应用后查看。如仍有问题，请继续与我们联系。';

const descriptions: Record<TicketStatus, string> = {
  WAIT_PROCESS: '待处理',
  PROCESSING: '处理中',
  PROCESSED: '已处理',
  WAIT_EVALUATE: '待评价',
  EVALUATED: '已评价',
};

/** The tickets that doctors open with the service staff. */
export function feedback({ api, data }: Hospital): void {
  const { feedback } = data;

  // Looks among the doctor's own tickets, so another doctor's id is refused like an unknown one.
  // The id may come from the path as text, hence Number.
  const find = ({ doctor }: Call, id: unknown): Ticket => {
    const ticket = feedback.of(doctor.id).find((one) => one.id === Number(id));
    if (!ticket) throw new Refusal(1, '反馈不存在');
    return ticket;
  };

  /** Somebody takes the ticket after a while, and replies after another one. */
  const leaveToStaff = (ticket: Ticket) => {
    const after = feedback.staffActsAfterMs;
    // Infinity means that the staff don't act by themselves; as a delay it would make the timers
    // fire almost at once.
    if (after === Infinity) return;
    // The status is checked when the timer fires, not when it is set, because the ticket may have
    // moved on meanwhile.
    setTimeout(() => {
      if (ticket.status === 'WAIT_PROCESS') feedback.take(ticket);
    }, after).unref();
    // Both delays count from the submission: with 1000 ms the ticket is taken after one second and
    // answered after two.
    setTimeout(() => {
      if (ticket.status === 'PROCESSING') feedback.reply(ticket, answers);
    }, 2 * after).unref();
  };

  api.get('workOrder/list', { keys: ['pageNo', 'pageSize'] }, ({ doctor, values }) => {
    const { total, data: tickets } = cutPage(feedback.of(doctor.id), values);
    return {
      total,
      data: tickets.map(({ id, status, submitTime, trace }) => {
        // The list shows the latest entry of the trace, which must therefore hold at least one.
        const { content, imgs } = trace.at(-1)!;
        return { id, status, submitTime, content, imgs };
      }),
    };
  });

  api.get('workOrder/detail/*', {}, (call) => {
    const ticket = find(call, call.rest);
    return { ...ticket, statusDesc: descriptions[ticket.status], source: 'DOCTOR', sourceDesc: '医生端' };
  });

  api.post('workOrder/submit', { keys: ['contact', 'content', 'imgs'] }, (call) => {
    const { contact, content, imgs, workOrderId } = call.values as { contact: string; content: string; imgs: string[]; workOrderId?: number };
    if (!/^1\d{10}$/.test(contact)) throw new Refusal(1, '手机号格式有误');
    // Both bounds are allowed: 21 and 300 characters pass, 20 and 301 don't.
    if (content.length < 21 || content.length > 300) throw new Refusal(1, '问题描述应为21-300字');
    if (imgs.length > 5) throw new Refusal(1, '最多上传5张图片');
    // With a workOrderId the submission continues that ticket, which must be answered first;
    // without one it opens a new ticket.
    const former = workOrderId === undefined ? undefined : find(call, workOrderId);
    if (former && former.status !== 'PROCESSED') throw new Refusal(1, '该反馈正在处理，请耐心等待');
    leaveToStaff(feedback.submit(call.doctor.id, { contact, content, imgs }, former));
  });

  api.post('workOrder/confirmReply', { keys: ['resolved', 'workOrderId'] }, (call) => {
    const ticket = find(call, call.values.workOrderId);
    // The answer to the first try may have been lost.
    if (!['PROCESSED', 'WAIT_EVALUATE'].includes(ticket.status)) throw new Refusal(1, '该反馈当前无法确认');
    // 1 leads to the evaluation; any other value leaves the ticket answered, from where the doctor
    // can submit again.
    ticket.resolved = Number(call.values.resolved);
    feedback.move(ticket, ticket.resolved === 1 ? 'WAIT_EVALUATE' : 'PROCESSED');
  });

  api.post('workOrder/evaluate', { keys: ['evaluateContent', 'evaluateScore', 'workOrderId'] }, (call) => {
    const { evaluateContent, evaluateScore, workOrderId } = call.values;
    const ticket = find(call, workOrderId);
    if (ticket.status !== 'WAIT_EVALUATE') throw new Refusal(1, '该反馈当前无法评价');
    const score = Number(evaluateScore);
    // Written as a negated range so that NaN, from a score that isn't a number, is refused too.
    if (!(score >= 0 && score <= 10)) throw new Refusal(1, '评分有误');
    Object.assign(ticket, { evaluateScore: score, evaluateContent });
    feedback.move(ticket, 'EVALUATED');
  });
}
