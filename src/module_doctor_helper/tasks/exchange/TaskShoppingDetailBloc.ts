import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { TaskManagerRepository } from '@/api_repository';
import type { AddressBean, TaskShoppingMallBodyModel } from '@/api_repository/models';
import { Payment } from '@/base_business/payments/Payment';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { stringifyJson } from '@/core/records';

/** A good that the doctor is about to exchange his score for. */
export class TaskShoppingDetailBloc {
  shoppingNumber = 1;
  addressBean: AddressBean | undefined;
  remainingScore = 0;
  readonly #repository = new TaskManagerRepository();
  readonly #payment = new Payment(async () => {
    const answer = await ask(() => this.#repository.getScoreListCount());
    if (answer) this.setRemainingScore(answer.data?.score ?? 0);
    return answer && this.remainingScore;
  });

  constructor(private readonly good: TaskShoppingMallBodyModel) {
    makeObservable(this, {
      shoppingNumber: observable,
      addressBean: observableRef,
      remainingScore: observable,
      price: computed,
      setShoppingNumber: action,
      setAddress: action,
      setRemainingScore: action,
    });
  }

  get price(): number {
    return this.shoppingNumber * (this.good.equivalentValue ?? 0);
  }

  /** True when the good is the doctor's. */
  pay(): Promise<boolean> {
    const order = { deliveryId: this.addressBean?.id, goodId: this.good.id ?? 0, goodNum: this.shoppingNumber };
    return this.#payment.pay({
      amount: this.price,
      balance: this.remainingScore,
      send: async () => {
        const answer = await this.#repository.payGood(stringifyJson(order));
        if (answer.code === 0) this.setRemainingScore(answer.data?.score ?? 0);
        return answer;
      },
    });
  }

  setShoppingNumber(count: number): void {
    this.shoppingNumber = count;
  }

  setAddress(address: AddressBean): void {
    this.addressBean = address;
  }

  setRemainingScore(score: number): void {
    this.remainingScore = score;
    ConfigGlobal.remainingScore = score;
  }
}
