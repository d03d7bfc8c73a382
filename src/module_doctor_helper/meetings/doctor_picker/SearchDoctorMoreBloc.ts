import { action, makeObservable, observable, observableRef } from 'mobx';
import { CommonManagerRepository } from '@/api_repository';
import type { SearchDoctorListItemModel } from '@/api_repository/models';
import { complaintOf, outcomeOf } from '@/core/ask';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';

/** The doctors that a search finds, and those who were ticked, whom later searches leave alone. */
export class SearchDoctorMoreBloc {
  /** Nothing before the first answer. */
  dataList: readonly SearchDoctorListItemModel[] | undefined;
  /** In the order of the ticks; nothing before the first one. */
  selectedDataList: readonly SearchDoctorListItemModel[] | undefined;
  hasFailed = false;
  #name = '';
  readonly #ask = newest((name: string) => outcomeOf(() => new CommonManagerRepository().searchDoctor(name)));

  constructor() {
    makeObservable(this, {
      dataList: observableRef,
      selectedDataList: observableRef,
      hasFailed: observable,
      show: action,
      select: action,
    });
  }

  /** What is there stays until the newest search is answered, and when it fails. */
  search = async (name: string): Promise<void> => {
    this.#name = name;
    const outcome = await this.#ask(name);
    if (!outcome) return;
    this.show(outcome.kind === 'ok' ? (outcome.answer.data ?? []) : this.dataList);
    overlay.showToast(complaintOf(outcome));
  };

  retry = () => this.search(this.#name);

  show(found: SearchDoctorMoreBloc['dataList']): void {
    this.dataList = found;
    this.hasFailed = !found;
  }

  isSelected({ doctorAccountId }: SearchDoctorListItemModel): boolean {
    return !!this.selectedDataList?.some((one) => one.doctorAccountId === doctorAccountId);
  }

  toggle(doctor: SearchDoctorListItemModel): void {
    const others = (this.selectedDataList ?? []).filter((one) => one.doctorAccountId !== doctor.doctorAccountId);
    this.select(this.isSelected(doctor) ? others : [...others, doctor]);
  }

  select(doctors: readonly SearchDoctorListItemModel[]): void {
    this.selectedDataList = doctors;
  }
}
