import { TaskManagerRepository } from '@/api_repository';
import type { TaskHomeBodyModel } from '@/api_repository/models';
import { PageCommonStatus } from '@/base_business/enumerations';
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
    if (!outcome || outcome.kind === 'taken') return;
    overlay.showToast(complaintOf(outcome));
    if (outcome.kind === 'ok') {
      const { data } = outcome.answer;
      ConfigGlobal.remainingScore = data?.scores ?? 0;
      this.emit({ status: PageCommonStatus.completed, home: data });
    } else {
      this.emit({ ...this.state, status: outcome.kind === 'failed' ? PageCommonStatus.error : PageCommonStatus.completed });
    }
  }

  /** The indicator stays until the card shows the new day, so that there is nothing left to tap. */
  signIn(): Promise<void> {
    return overlay.during(this.sendSignIn());
  }

  private async sendSignIn(): Promise<void> {
    const outcome = await outcomeOf(() => this.#repository.singIn());
    if (outcome.kind === 'taken') return;
    if (outcome.kind === 'ok') return this.load({ loading: false });
    // The doctor may be signed in all the same: on another phone, or because only the answer was lost.
    const reload = await this.#ask(false);
    if (reload?.kind === 'ok') this.emit({ ...this.state, home: reload.answer.data });
    const isSignedIn = signInWindow(this.state.home?.doctorSigninResp) === 'done';
    if (outcome.kind === 'refused' || !isSignedIn) overlay.showToast(complaintOf(outcome));
  }
}
