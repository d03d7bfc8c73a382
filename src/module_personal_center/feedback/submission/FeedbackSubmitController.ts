/*
 * Holds the feedback a doctor is writing and sends it, either as a new ticket or as a further
 * message on an existing one. The submit method checks the input first, then gives sendOnce both
 * the request and a way to look up what has already been written. For that lookup a new ticket is
 * searched among all tickets, a further message in the trace of its own ticket.
 */
import { CommonManagerRepository, personalApi } from '@/api_repository';
import { Form } from '@/base_business/forms/drafts/Form';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ConfigGlobal } from '@/core/config';
import { TextEditingController, ToastUtil } from '@/ui_kit';

/**
 * Compared with the text's length: 20 characters are refused, 21 pass.
 */
const shortestProblem = 21;

/** What the doctor writes to the service staff. */
export class FeedbackSubmitController extends Form<FeedbackSubmitController> {
  /**
   * Starts with the mobile number of the current user, if there is one, and can be edited.
   */
  readonly contact = new TextEditingController(ConfigGlobal.currentUser?.mobile);
  readonly problem = new TextEditingController();
  pictures: string[] = [];

  /** Without a ticket a new one is opened. */
  constructor(private readonly ticketId: number | undefined) {
    super();
    // The names must match the fields above, since they are passed as strings.
    this.hold(['contact', 'problem', 'pictures']);
  }

  /** The answer tells whether it was sent. */
  async workOrderSubmit(): Promise<boolean> {
    const { pictures, ticketId } = this;
    // The texts are read once, so the values checked here are the same ones that are sent, even if
    // the doctor goes on typing while the request runs.
    const [contact, problem] = [this.contact.text, this.problem.text];
    const complaint = complaintAbout(contact, problem);
    if (complaint) {
      ToastUtil.show(complaint);
      return false;
    }
    const sent = await sendOnce({
      name: `feedback on ticket ${ticketId ?? 'new'}`,
      content: { contact, problem, pictures },
      send: () => personalApi.workOrderSubmit(contact, problem, pictures, ticketId),
      // The lookup goes by the text in its argument, not by the fields, which may have changed
      // since. Ticket 7 is searched in its own messages; without a ticket id the list of tickets
      // is searched.
      find: (written) => (ticketId === undefined ? findTickets(written.problem) : findMessages(ticketId, written.problem)),
      title: (written) => written.problem,
    });
    if (sent) ToastUtil.show('提交成功');
    return !!sent;
  }
}

/**
 * Goes through the pages of the feedback list and picks the tickets whose content is the problem
 * text.
 */
async function findTickets(problem: string): Promise<number[]> {
  return idsWith(await everyRecord((page) => new CommonManagerRepository().queryFeedbackList(page)), { content: problem });
}

/** The messages of a ticket have no ids, but each its time. */
async function findMessages(ticketId: number, problem: string): Promise<number[]> {
  // A ticket that is absent or has no trace gives an empty list, meaning nothing was found. The
  // submit times stand in for ids.
  const ticket = await dataOf(personalApi.workOrderDetail(ticketId));
  return (ticket?.trace ?? []).filter(({ content }) => content === problem).map(({ submitTime }) => submitTime);
}

/**
 * Returns the text to show, or an empty string when nothing is wrong. The number is checked first,
 * so with both fields wrong only the number is complained about. It must be a 1 followed by ten
 * digits, 11 in all, without spaces or a country code.
 */
function complaintAbout(contact: string, problem: string): string {
  if (!/^1\d{10}$/.test(contact)) return '请输入正确的手机号';
  return problem.length < shortestProblem ? '问题描述需填写20字以上' : '';
}
