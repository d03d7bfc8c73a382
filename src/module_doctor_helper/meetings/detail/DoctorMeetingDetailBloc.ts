import { action, makeObservable, observable, observableRef } from 'mobx';
import { CommonManagerRepository } from '@/api_repository';
import { MeetingDoctorDetailBodyModel, type CommonBaseResponse, type MeetingDoctorDetailModel } from '@/api_repository/models';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask, complaintOf, outcomeOf, type Outcome } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';

type Send = (host: string) => Promise<CommonBaseResponse>;

interface Saying {
  send: Send;
  /** Where the server keeps such words. */
  heldBy: (meeting: MeetingDoctorDetailBodyModel) => string | undefined;
}

/** A meeting as the server describes it to the signed-in doctor, and what he can do with it. What he writes tells whether the server has it. */
export class DoctorMeetingDetailBloc {
  data: MeetingDoctorDetailBodyModel | undefined;
  /** Of the newest answer. */
  status: 'initial' | 'answered' | 'failed' = 'initial';
  readonly #repository = new CommonManagerRepository();
  #lastRequest = 0;
  #shownRequest = 0;

  constructor(private readonly id: number) {
    makeObservable(this, { data: observableRef, status: observable, show: action });
  }

  load = async (): Promise<boolean> => {
    const outcome = await this.reload();
    overlay.showToast(complaintOf(outcome));
    return outcome.kind === 'ok';
  };

  /** For whoever asks again and again: failures go without a word. */
  async reload(): Promise<Outcome<MeetingDoctorDetailModel>> {
    const request = ++this.#lastRequest;
    const outcome = await outcomeOf(() => this.#repository.getMeetingDetail(this.id, ConfigGlobal.doMainName));
    // Answers may overtake each other; what was asked for last is the newest.
    if (request > this.#shownRequest) {
      this.#shownRequest = request;
      this.show(outcome.kind === 'ok' ? outcome.answer.data : undefined, outcome.kind === 'failed');
    }
    return outcome;
  }

  show(data: MeetingDoctorDetailBodyModel | undefined, hasFailed: boolean): void {
    // Other buttons appear under the finger; one of them ends the meeting without a question.
    if (data && data.status !== this.data?.status) overlay.settle();
    this.data = data ?? this.data;
    this.status = hasFailed ? 'failed' : 'answered';
  }

  mainDoctorCancel = (reason: string) =>
    this.say('reason for cancelling', reason, {
      send: (host) => this.#repository.mainDoctorCancel(this.id, reason, host),
      heldBy: ({ status, cancelReason }) => (status === 'CANCLED_YQ' ? cancelReason : ''),
    });
  otherDoctorRefuse = (reason: string) =>
    this.say('reason for refusing', reason, {
      send: (host) => this.#repository.otherDoctorRefuse(this.id, reason, host),
      heldBy: ({ involvedDr }) => involvedDr?.refuseReason,
    });
  otherDoctorCancel = (reason: string) =>
    this.say('reason for withdrawing', reason, {
      send: (host) => this.#repository.otherDoctorCancel(this.id, reason, host),
      heldBy: ({ involvedDr }) => involvedDr?.refuseReason,
    });
  giveOpinion = (opinion: string) =>
    this.say('opinion', opinion, {
      send: (host) =>
        this.data?.owned ? this.#repository.mainDoctorProposal(this.id, opinion, host) : this.#repository.otherDoctorProposal(this.id, opinion, host),
      heldBy: opinionIn,
    });

  mainDoctorEnd = () =>
    this.act(
      (host) => this.#repository.mainDoctorEnd(this.id, host),
      ({ status = '' }) => ['WAIT_WRITE', 'DONE'].includes(status),
    );
  otherDoctorAccept = () =>
    this.act(
      (host) => this.#repository.otherDoctorAccept(this.id, host),
      ({ involvedDr }) => involvedDr?.status === 'ACCEPT',
    );

  /** Only puts down that the invited doctor has come; he asks for the meeting itself next. */
  otherDoctorEnter = () => ask(() => this.#repository.otherDoctorEnter(this.id, ConfigGlobal.doMainName));

  /** The meeting is loaded anew whatever became of an action: a refused or lost one may mean that it stands otherwise than shown. */
  private async act(send: Send, isReached: (meeting: MeetingDoctorDetailBodyModel) => boolean): Promise<void> {
    await moveOn(
      () => send(ConfigGlobal.doMainName),
      async () => isReached(await this.held()),
    );
    await overlay.during(this.load());
  }

  /** True once the server has just these words, of which it takes only the first. */
  private async say(name: string, text: string, { send, heldBy }: Saying): Promise<boolean> {
    const sent = await sendOnce({
      name: `${name} of meeting ${this.id}`,
      content: { text },
      send: () => send(ConfigGlobal.doMainName),
      find: async (said) => (heldBy(await this.held())?.trim() === said.text.trim() ? [this.id] : []),
      finalText: '上次提交的内容已经生效，不能再修改',
    });
    await overlay.during(this.load());
    return !!sent;
  }

  private async held(): Promise<MeetingDoctorDetailBodyModel> {
    return (await dataOf(this.#repository.getMeetingDetail(this.id, ConfigGlobal.doMainName))) ?? new MeetingDoctorDetailBodyModel({});
  }
}

/** The signed-in doctor's own. */
export const opinionIn = ({ owned, proposal, involvedDr }: MeetingDoctorDetailBodyModel): string => (owned ? proposal : involvedDr?.proposal) ?? '';
