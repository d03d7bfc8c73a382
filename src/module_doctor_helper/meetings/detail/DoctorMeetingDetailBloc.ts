import { action, makeObservable, observable, observableRef } from 'mobx';
import { CommonManagerRepository } from '@/api_repository';
import type { CommonBaseResponse, MeetingDoctorDetailBodyModel, MeetingDoctorDetailModel } from '@/api_repository/models';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { ask, complaintOf, outcomeOf, type Outcome } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';

/** A meeting as the server describes it to the signed-in doctor, and what he can do with it. Actions tell whether they are over. */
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

  mainDoctorCancel = (reason: string) => this.act((host) => this.#repository.mainDoctorCancel(this.id, reason, host));
  mainDoctorEnd = () => this.act((host) => this.#repository.mainDoctorEnd(this.id, host));
  mainDoctorProposal = (proposal: string) => this.act((host) => this.#repository.mainDoctorProposal(this.id, proposal, host));
  otherDoctorAccept = () => this.act((host) => this.#repository.otherDoctorAccept(this.id, host));
  otherDoctorRefuse = (reason: string) => this.act((host) => this.#repository.otherDoctorRefuse(this.id, reason, host));
  otherDoctorCancel = (reason: string) => this.act((host) => this.#repository.otherDoctorCancel(this.id, reason, host));
  otherDoctorProposal = (proposal: string) => this.act((host) => this.#repository.otherDoctorProposal(this.id, proposal, host));

  /** Only puts down that the invited doctor has come; he asks for the meeting itself next. */
  otherDoctorEnter = () => ask(() => this.#repository.otherDoctorEnter(this.id, ConfigGlobal.doMainName));

  /**
   * The meeting is loaded anew whatever the answer was: a refused or lost action may mean that it stands otherwise than
   * shown. Once it does, there is no use in trying again.
   */
  private async act(send: (host: string) => Promise<CommonBaseResponse>): Promise<boolean> {
    const before = this.state;
    const hasMoved = await moveOn(
      () => send(ConfigGlobal.doMainName),
      async () => {
        await this.reload();
        return this.state !== before;
      },
    );
    await overlay.during(this.load());
    return hasMoved;
  }

  /** All that an action changes. */
  private get state(): string {
    const { status, proposal, involvedDr } = this.data ?? {};
    return [status, proposal, involvedDr?.status, involvedDr?.proposal].join();
  }
}
