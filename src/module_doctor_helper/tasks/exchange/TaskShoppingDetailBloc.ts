import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { personalApi, TaskManagerRepository } from '@/api_repository';
import type { AddressBean, TaskShoppingMallBodyModel } from '@/api_repository/models';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { tellFormer } from '@/base_business/forms/sent_once/tellFormer';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { stringifyJson } from '@/core/records';

const repository = new TaskManagerRepository();

interface Order {
  deliveryId: number;
  goodId: number;
  goodNum: number;
  goodName: string;
  score: number;
}

const exchange = {
  name: 'exchange of score',
  find: async ({ goodName, score }: Order) => {
    const ids: number[] = [];
    // To be sent, sent, received: as an order moves on, lest it slip past.
    for (const status of [10, 20, 30]) {
      const orders = await everyRecord((page) => repository.getOrderList(status, page));
      ids.push(...idsWith(orders, { productName: goodName, payScore: score }));
    }
    return ids;
  },
  title: ({ goodName }: Order) => goodName,
  outlivesSignOut: true,
};

/** A good that the doctor is about to exchange his score for. */
export class TaskShoppingDetailBloc {
  /** 0 when there is none left. */
  shoppingNumber: number;
  addressBean: AddressBean | undefined;
  remainingScore = ConfigGlobal.remainingScore;

  constructor(private readonly good: TaskShoppingMallBodyModel) {
    this.shoppingNumber = Math.min(1, good.exchangeNum ?? 0);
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
  async pay(): Promise<boolean> {
    const { addressBean, good, shoppingNumber, price } = this;
    const order = { deliveryId: addressBean?.id ?? 0, goodId: good.id ?? 0, goodNum: shoppingNumber };
    const sent = await sendOnce({
      ...exchange,
      content: { ...order, goodName: good.name ?? '', score: price },
      send: () => repository.payGood(stringifyJson(order)),
    });
    if (sent?.answer) this.setRemainingScore(sent.answer.data?.score ?? 0);
    else if (sent) await this.loadScore();
    return !!sent;
  }

  /** For a doctor who comes back after an exchange that nobody could tell of. */
  async open(): Promise<void> {
    await this.loadScore();
    await tellFormer(exchange, ({ goodName, score }) => ({
      done: `上次兑换“${goodName}”已成功，使用${score}积分`,
      missing: `没有查到上次兑换“${goodName}”的订单，请核对我的订单后再操作`,
    }));
  }

  async loadScore(): Promise<void> {
    const answer = await ask(() => repository.getScoreListCount());
    if (answer) this.setRemainingScore(answer.data?.score ?? 0);
  }

  setRemainingScore(score: number): void {
    this.remainingScore = ConfigGlobal.remainingScore = score;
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
