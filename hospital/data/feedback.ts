/**
 * Keeps doctors' support tickets and moves them from waiting through processing to an answer.
 * submit() opens a ticket, or adds a message to an existing one and sends it back to waiting;
 * take() assigns a staff member, and reply() answers the newest message. These methods change
 * status through move(), which stamps the time of the change. createFeedback() runs sample tickets
 * through the same methods and then overwrites the times and the final status, since the methods
 * know no time but the present.
 */
export type TicketStatus = 'WAIT_PROCESS' | 'PROCESSING' | 'PROCESSED' | 'WAIT_EVALUATE' | 'EVALUATED';

/** What the doctor wrote once, with the staff's reply. */
export interface Exchange {
  submitTime: number;
  contact: string;
  content: string;
  /** Picture addresses, like the reply's. */
  imgs: string[];
  replyContent: string;
  replyImgs: string[];
  processAccountName: string;
}

/** A doctor's trouble with the app, as the API names its fields. */
export interface Ticket {
  id: number;
  submitAccountId: number;
  status: TicketStatus;
  submitTime: number;
  lastStatusTime: number;
  /** 1 when the doctor says that he was helped. */
  resolved: number | null;
  processAccountName: string;
  startProcessTime: number | null;
  evaluateScore: number | null;
  evaluateContent: string;
  /** Newest first. */
  trace: Exchange[];
}

const hour = 60 * 60 * 1000;
const staff = ['客服小周', '客服小沈', '客服小陶'];

const past: [hoursAgo: number, status: TicketStatus, content: string, reply: string, score?: number, comment?: string][] = [
  [2, 'WAIT_PROCESS', '今天上午给患者发送的检查报告图片一直显示发送中，重新打开应用后仍然没有发出去。', ''],
  [20, 'PROCESSING', '视频问诊结束以后，订单列表里还是显示问诊中，刷新了几次也没有变化，请帮忙核实。', ''],
  [30, 'PROCESSED', '开处方时搜索“缬沙坦氨氯地平片”找不到药品，但是药箱里可以看到，希望能直接搜索到。', '您好，该药品的索引已重新生成，现在可以直接搜索到。如仍有问题，请退出应用后重新登录再试。'],
  [52, 'WAIT_EVALUATE', '提现申请提交三天了还没有到账，银行卡信息已经核对过没有问题，请帮忙查一下进度。', '您好，因节假日银行处理延迟，款项已于今日上午汇出，请注意查收。'],
  [90, 'EVALUATED', '排班设置里下周三下午的时段无法取消，每次保存后又恢复成原来的样子，影响我安排门诊。', '您好，该时段已有患者预约，需先处理预约后才能取消。我们已在页面上补充了提示。', 9, '回复很快，说明也清楚。'],
  [170, 'EVALUATED', '夜间收不到新订单的提醒，手机通知权限已经打开，希望可以增加短信提醒的方式。', '您好，您可以在“设置-消息推送”中开启短信提醒，夜间有新订单时会同时发送短信。', 10, ''],
  [260, 'EVALUATED', '患者反馈看不到我发的随访表单，点开以后是空白页面，换了手机也是一样的情况。', '您好，表单页面已修复，请患者重新打开链接。', 7, '问题解决了，等待的时间有点长。'],
  [400, 'EVALUATED', '二维码名片上的职称还是以前的主治医师，个人信息里已经更新为副主任医师了。', '您好，名片已重新生成，请重新打开“二维码名片”页面。', 10, ''],
  [520, 'EVALUATED', '病历签名时提示证书已过期，按照页面上的步骤重新申请以后还是不能签名。', '您好，证书已为您重新签发，现在可以正常签名。', 8, ''],
  [700, 'EVALUATED', '希望常用回复能够分类管理，现在条目太多，问诊的时候很难快速找到需要的内容。', '感谢您的建议，常用回复分组功能已列入后续版本计划。', 9, ''],
  [900, 'EVALUATED', '上传会诊视频到一半就会失败，网络是医院的无线网，其他应用上传文件都是正常的。', '您好，新版本支持断点续传，请更新后重试。', 8, ''],
  [1200, 'EVALUATED', '首页的收入金额和钱包里的总收入不一致，相差了一笔问诊的费用，请帮忙核对。', '您好，该笔订单退款后首页未及时更新，现已一致。', 10, '谢谢。'],
];

/** What doctors write to the service staff, newest first. */
export class Feedback {
  readonly tickets: Ticket[] = [];
  /** Until somebody takes a ticket, and again until he replies; never with `Infinity`. */
  staffActsAfterMs = 20_000;

  /**
   * Returns a new array in the same order, but with the stored tickets in it, so changing one
   * changes it for everybody.
   */
  of(accountId: number): Ticket[] {
    return this.tickets.filter(({ submitAccountId }) => submitAccountId === accountId);
  }

  /**
   * The default for ticket is evaluated when none is passed, so a follow-up message opens no
   * second ticket. The ticket keeps its first submitTime, while the new exchange gets its own.
   */
  submit(accountId: number, written: Pick<Exchange, 'contact' | 'content' | 'imgs'>, ticket = this.open(accountId)): Ticket {
    const submitTime = Date.now();
    ticket.trace.unshift({ submitTime, replyContent: '', replyImgs: [], processAccountName: '', ...written });
    this.move(ticket, 'WAIT_PROCESS');
    return ticket;
  }

  take(ticket: Ticket): void {
    // The id spreads tickets over the staff: 7001 % 3 is 2, which gives the third name, and 7002
    // gives the first.
    ticket.processAccountName = staff[ticket.id % staff.length]!;
    ticket.startProcessTime = Date.now();
    this.move(ticket, 'PROCESSING');
  }

  reply(ticket: Ticket, replyContent: string): void {
    // A ticket that nobody has taken is taken first, as the next line copies the staff member's
    // name into the exchange.
    if (ticket.status === 'WAIT_PROCESS') this.take(ticket);
    // The newest exchange is at index 0. submit() has put one there before a ticket can be
    // answered.
    Object.assign(ticket.trace[0]!, { replyContent, processAccountName: ticket.processAccountName });
    this.move(ticket, 'PROCESSED');
  }

  move(ticket: Ticket, status: TicketStatus): void {
    ticket.status = status;
    ticket.lastStatusTime = Date.now();
  }

  private open(submitAccountId: number): Ticket {
    const now = Date.now();
    // Ids count on from the list's length, which keeps them unique as long as tickets are not
    // removed.
    const ticket: Ticket = {
      ...{ id: 7001 + this.tickets.length, submitAccountId, status: 'WAIT_PROCESS', submitTime: now, lastStatusTime: now },
      ...{ resolved: null, processAccountName: '', startProcessTime: null, evaluateScore: null, evaluateContent: '', trace: [] },
    };
    this.tickets.unshift(ticket);
    return ticket;
  }
}

export function createFeedback(): Feedback {
  const feedback = new Feedback();
  // The samples stand newest first and open() inserts at the front, so they are submitted from the
  // oldest on. The oldest thus becomes 7001.
  for (const [hoursAgo, status, content, reply, score, comment = ''] of past.toReversed()) {
    const ticket = feedback.submit(1001, { contact: '13800000001', content, imgs: [] });
    const submitTime = Date.now() - hoursAgo * hour;
    if (status !== 'WAIT_PROCESS') feedback.take(ticket);
    if (reply) feedback.reply(ticket, reply);
    if (score) Object.assign(ticket, { evaluateScore: score, evaluateContent: comment });
    // Read before the times are replaced below, because take() is what sets startProcessTime.
    const isTaken = ticket.startProcessTime !== null;
    ticket.trace[0]!.submitTime = submitTime;
    // Status is set directly here, as move() would stamp the present time. A ticket sent 30 hours
    // ago and taken counts as started 29.5 hours ago and last changed 29 hours ago; one still
    // waiting keeps its submit time for the last change.
    Object.assign(ticket, {
      status,
      submitTime,
      resolved: status === 'WAIT_EVALUATE' || status === 'EVALUATED' ? 1 : null,
      startProcessTime: isTaken ? submitTime + hour / 2 : null,
      lastStatusTime: isTaken ? submitTime + hour : submitTime,
    });
  }
  return feedback;
}
