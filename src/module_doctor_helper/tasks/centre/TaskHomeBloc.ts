/*
 * Loads the data of the task centre and signs the doctor in for the day. Requests for the home
 * data that is shown go through one shared asker, and their outcome becomes the state that the
 * page draws. A sign-in ends with a silent load, so the card gets its new day from the server and
 * not from a guess.
 */
import { TaskManagerRepository } from '@/api_repository';
import type { TaskHomeBodyModel } from '@/api_repository/models';
import { PageCommonStatus } from '@/base_business/enumerations';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { complaintOf, outcomeOf } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';
import { signInWindow } from './signInWindow';

export interface TaskHomeState {
  readonly status: PageCommonStatus;
  readonly home?: TaskHomeBodyModel;
}

export class TaskHomeBloc extends Cubit<TaskHomeState> {
  readonly #repository = new TaskManagerRepository();
  readonly #ask = newest((loading: boolean) => outcomeOf(() => this.#repository.getTaskHomeData(), { loading }));

  constructor() {
    super({ status: PageCommonStatus.initial });
  }

  /** Without an answer there is nothing to show: the scores of before may be spent. */
  async load({ loading = true } = {}): Promise<void> {
    const outcome = await this.#ask(loading);
    // With no outcome, or one that is 'taken', nothing is emitted and the page stays as it was.
    if (!outcome || outcome.kind === 'taken') return;
    overlay.showToast(complaintOf(outcome));
    if (outcome.kind === 'ok') {
      const { data } = outcome.answer;
      // Shared with the exchange page, which starts from this score before it has loaded its own.
      ConfigGlobal.remainingScore = data?.scores ?? 0;
      this.emit({ status: PageCommonStatus.completed, home: data });
    } else {
      // The former home stays in the state, but a status of error keeps the page from drawing it.
      // Other refusals count as completed, which shows the former home, or the empty page if there
      // is none.
      this.emit({ ...this.state, status: outcome.kind === 'failed' ? PageCommonStatus.error : PageCommonStatus.completed });
    }
  }

  /** The indicator stays until the card shows the new day, so that there is nothing left to tap. */
  signIn(): Promise<void> {
    // Covers the sending, the check and the load after it; hence the load there asks for no
    // indicator of its own.
    return overlay.during(this.sendSignIn());
  }

  private async sendSignIn(): Promise<void> {
    // Asks for fresh home data instead of reading the state, which dates from before the sign-in.
    const isSignedIn = async () => signInWindow((await dataOf(this.#repository.getTaskHomeData()))?.doctorSigninResp) === 'done';
    if (await moveOn(() => this.#repository.singIn(), isSignedIn)) await this.load({ loading: false });
  }
}
