import { action, makeObservable, observable, observableRef } from 'mobx';
import { SchoolManagerRepository } from '@/api_repository';
import type { SchoolHomeBodyModel } from '@/api_repository/models';
import { complaintOf, outcomeOf } from '@/core/ask';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';

/** What the academic centre shows. A load that fails leaves what is there. */
export class SchoolHomeBloc {
  content: SchoolHomeBodyModel | undefined;
  status: 'initial' | 'loaded' | 'failed' = 'initial';
  /** Counts the answers. */
  version = 0;
  readonly #ask = newest(() => outcomeOf(() => new SchoolManagerRepository().getSchoolHomeData()));

  constructor() {
    makeObservable(this, { content: observableRef, status: observable, version: observable, take: action, fail: action });
  }

  refresh = async (): Promise<boolean> => {
    const outcome = await this.#ask();
    if (!outcome) return true;
    if (outcome.kind === 'ok') {
      this.take(outcome.answer.data);
      return true;
    }
    // The doctor has asked for nothing that a refusal would answer; the page shows that it is missing.
    if (outcome.kind === 'failed') overlay.showToast(complaintOf(outcome));
    if (outcome.kind !== 'taken') this.fail();
    return false;
  };

  take(content: SchoolHomeBodyModel | undefined): void {
    this.content = content;
    this.status = 'loaded';
    this.version++;
  }

  fail(): void {
    if (this.status !== 'loaded') this.status = 'failed';
  }
}
