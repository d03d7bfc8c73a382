import { complaintOf, networkText, outcomeOf, type Answer } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { overlay } from '@/core/overlay';
import { Status } from '../../enumerations';

export interface AnswerState<A> {
  readonly status: Status;
  readonly answer?: A;
}

/**
 * What a view shows of one request. Asked again, it keeps the last answer until there is a newer one. Only a lost connection
 * is worth another try.
 */
export class AnswerCubit<A extends Answer> extends Cubit<AnswerState<A>> {
  constructor(private readonly call: () => Promise<A>) {
    super({ status: Status.initial });
  }

  async load(): Promise<void> {
    const outcome = await outcomeOf(this.call, { loading: true });
    if (outcome.kind === 'ok') {
      this.emit({ status: Status.completed, answer: outcome.answer });
      return;
    }
    const complaint = complaintOf(outcome);
    overlay.showToast(complaint);
    if (complaint === networkText) this.emit({ ...this.state, status: Status.error });
  }
}
