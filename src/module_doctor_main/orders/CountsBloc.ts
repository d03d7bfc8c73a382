import type { OnlineConsultingDataModel, ServiceListRedCountContentParent } from '@/api_repository/models';
import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';
import { stringifyJson } from '@/core/records';

/** An order page has the first kind, the service records the second. */
type Counts = Partial<OnlineConsultingDataModel & ServiceListRedCountContentParent>;

interface CountsState {
  counts?: Counts;
  /** Orders have come or moved on since the last time. */
  hasChanged: boolean;
  /** The list that asked, and that has its own orders anew already. */
  asker?: object;
}

/** How many orders wait behind the tabs of a page. The lists ask for it whenever they load, and follow its changes. */
export abstract class CountsBloc extends Cubit<CountsState> {
  private readonly ask;

  constructor(load: () => Promise<Answer & { data?: Counts }>) {
    super({ hasChanged: false });
    this.ask = newest(() => outcomeOf(load));
    void this.refresh();
  }

  async refresh(asker?: object): Promise<void> {
    const outcome = await this.ask();
    if (!outcome) return;
    if (outcome.kind === 'ok') {
      const { counts: former } = this.state;
      const counts = outcome.answer.data;
      const hasChanged = !!former && stringifyJson(former) !== stringifyJson(counts);
      this.emit({ counts, hasChanged, asker });
    } else if (outcome.kind === 'failed' || (outcome.kind === 'refused' && !outcome.silent)) {
      this.fail(complaintOf(outcome));
    }
  }

  protected fail(complaint: string): void {
    if (!this.isClosed) overlay.showToast(complaint);
  }
}
