import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { walletApi } from '@/api_repository';
import type { BankDataBean } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import type { Purse } from '../Purse';

/** The balance of a purse, and a withdrawal from it while the doctor fills it in. */
export class GetCashController {
  cashAmount = 0;
  bank: BankDataBean | undefined;
  hasAgreed = false;
  readonly cashMoneyController = new TextEditingController();

  constructor(private readonly purse: Purse) {
    makeObservable(this, {
      cashAmount: observable,
      bank: observableRef,
      hasAgreed: observable,
      money: computed,
      setCashAmount: action,
      setBank: action,
      setAgreed: action,
    });
  }

  /** 0 for what is no amount. */
  get money(): number {
    return Number(this.cashMoneyController.text) || 0;
  }

  async getCashAmount(): Promise<number | undefined> {
    const answer = await ask(() => this.purse.api.getBalance());
    if (!answer) return undefined;
    this.setCashAmount(answer.data ?? 0);
    return this.cashAmount;
  }

  /** Whether the doctor can be asked for his pay password. What is missing has been said in a toast. */
  async checkPayPwd(): Promise<boolean> {
    const complaint = this.complaint();
    if (complaint) {
      overlay.showToast(complaint);
      return false;
    }
    const answer = await ask(() => walletApi.isPayPwd(), { loading: true });
    if (answer && !answer.data) overlay.showToast('请设置支付密码');
    return !!answer?.data;
  }

  /** True when the money is on its way. */
  async getCash(payPwd: string): Promise<boolean> {
    const { bank, money } = this;
    const isPaid = await this.purse.withdraw({ bankId: bank?.id ?? 0, money }, payPwd);
    if (isPaid) overlay.showToast('提现成功');
    return isPaid;
  }

  private complaint(): string {
    if (!this.bank) return '请选择银行卡';
    if (this.money <= 0) return '请输入提现金额';
    return this.hasAgreed ? '' : '请同意服务条款';
  }

  setCashAmount(amount: number): void {
    this.cashAmount = amount;
  }

  setBank(bank: BankDataBean): void {
    this.bank = bank;
  }

  setAgreed(hasAgreed: boolean): void {
    this.hasAgreed = hasAgreed;
  }
}
