import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { personalApi, TaskManagerRepository } from '@/api_repository';
import type { AddressBean, TaskShoppingMallBodyModel } from '@/api_repository/models';
import { SureCall } from '@/base_business/payments/SureCall';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { stringifyJson } from '@/core/records';

/** What is left can't tell whether an exchange went through: it also changes with what the doctor earns meanwhile. */
const exchange = new SureCall(async () => {
  const answer = await ask(() => new TaskManagerRepository().getScoreListCount());
  if (answer) ConfigGlobal.remainingScore = answer.data?.score ?? 0;
  return answer && (answer.data?.scoreExpend ?? 0);
}, '上次兑换已成功');

/** A good that the doctor is about to exchange his score for. */
export class TaskShoppingDetailBloc {
  shoppingNumber = 1;
  addressBean: AddressBean | undefined;
  remainingScore = ConfigGlobal.remainingScore;
  readonly #repository = new TaskManagerRepository();

  constructor(private readonly good: TaskShoppingMallBodyModel) {
    makeObservable(this, {
      shoppingNumber: observable,
      addressBean: observableRef,
      remainingScore: observable,
      price: computed,
      setShoppingNumber: action,
      setAddress: action,
      showRemainingScore: action,
    });
  }

  get price(): number {
    return this.shoppingNumber * (this.good.equivalentValue ?? 0);
  }

  /** True when the good is the doctor's. */
  async pay(): Promise<boolean> {
    const order = stringifyJson({ deliveryId: this.addressBean?.id, goodId: this.good.id ?? 0, goodNum: this.shoppingNumber });
    const isPaid = await exchange.run({
      what: order,
      send: async () => {
        const answer = await this.#repository.payGood(order);
        if (answer.code === 0) ConfigGlobal.remainingScore = answer.data?.score ?? 0;
        return answer;
      },
    });
    this.showRemainingScore();
    return isPaid;
  }

  /** For a doctor who comes back after an exchange that nobody could tell of. */
  async settleFormer(): Promise<void> {
    await exchange.settle();
    this.showRemainingScore();
  }

  showRemainingScore(): void {
    this.remainingScore = ConfigGlobal.remainingScore;
  }

  setShoppingNumber(count: number): void {
    this.shoppingNumber = count;
  }

  /** The doctor may have changed it where he only meant to look; the good goes to what it is now. */
  async reloadAddress(): Promise<void> {
    const chosen = this.addressBean;
    if (!chosen) return;
    const answer = await ask(() => personalApi.deliveryQueryList());
    const address = answer?.data?.data?.find(({ id }) => id === chosen.id);
    if (address && this.addressBean === chosen) this.setAddress(address);
  }

  setAddress(address: AddressBean): void {
    this.addressBean = address;
  }
}
