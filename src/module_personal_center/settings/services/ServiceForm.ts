/*
 * Holds what a doctor edits of one service, checks it and sends it to the server. The fields start
 * from the given service and are registered with the base form, `written` puts them into readable
 * lines, and `save` checks the required texts before `send` builds the request. The service itself
 * isn't changed by a save.
 */
import { homeApi } from '@/api_repository';
import type { BaseModel, DoctorServerInfoModel } from '@/api_repository/models';
import { textOf } from '@/base_business/forms/drafts/Draft';
import { Form } from '@/base_business/forms/drafts/Form';
import { complaintOf, outcomeOf } from '@/core/ask';
import type { JsonObject } from '@/core/records';
import { withDecimals } from '@/core/utils/withDecimals';
import { TextEditingController, ToastUtil } from '@/ui_kit';

export enum ServiceState {
  on = 1,
  off = 2,
}

/** The units of a service's duration, by position: 1 hours, 2 minutes. */
export const durationUnits = ['小时', '分钟'];

/** What the doctor sets of one service. */
export class ServiceForm extends Form<ServiceForm> {
  /**
   * Any value other than `on` counts as off for `isOn`, and a service without a state starts as
   * off.
   */
  state: ServiceState;
  /** The position of its name, from 1. */
  unit: number;
  readonly duration: TextEditingController;
  readonly price: TextEditingController;
  readonly brief: TextEditingController;

  constructor(private readonly service: DoctorServerInfoModel) {
    super();
    this.state = service.state ?? ServiceState.off;
    // Only 2 means minutes; a missing or unknown unit falls back to hours, so the position always
    // has a name in `durationUnits`.
    this.unit = service.serviceTimeUnit === 2 ? 2 : 1;
    this.duration = new TextEditingController(service.serviceTime);
    this.price = new TextEditingController(withDecimals(service.realPrice ?? 0));
    this.brief = new TextEditingController(service.brief);
    // Comes last, when all five named fields have their values.
    this.hold(['state', 'unit', 'duration', 'price', 'brief']);
  }

  /**
   * Takes plain stored values and not this form's own fields. The unit counts from 1, so 2 reads
   * `durationUnits[1]`, '分钟'.
   */
  written({ state, unit, duration, price }: JsonObject): Record<string, string> {
    return {
      state: state === ServiceState.on ? '服务开启' : '服务关闭',
      unit: `服务时长的单位：${durationUnits[Number(unit) - 1]}`,
      duration: `服务时长：${textOf(duration)}`,
      price: `服务费用：${Number(textOf(price))}元`,
    };
  }

  get isOn(): boolean {
    return this.state === ServiceState.on;
  }

  /**
   * An arrow function keeps `this` when it is passed on as a callback.
   */
  turn = (isOn: boolean): void => {
    this.set({ state: isOn ? ServiceState.on : ServiceState.off });
  };

  /** Tells whether the server has taken it; otherwise the doctor knows why not. */
  async save(): Promise<boolean> {
    // The price is asked for first when both are empty. The check looks at the text, so a price of
    // '0' passes.
    const missing = !this.price.text ? '请输入服务费用' : !this.duration.text ? '请输入服务时长' : '';
    if (missing) {
      ToastUtil.show(missing);
      return false;
    }
    const outcome = await outcomeOf(() => this.send(), { loading: true });
    // A refusal that isn't silent gets the general message; any other outcome, success included,
    // gets the text of `complaintOf`.
    ToastUtil.show(outcome.kind === 'refused' && !outcome.silent ? '保存失败' : complaintOf(outcome));
    return outcome.kind === 'ok';
  }

  private send(): Promise<BaseModel> {
    // These aren't edited here but belong to the request, so the service's own values go back with
    // it, or 2 for a switch it lacks.
    const { adviceOpen = 2, prescriptionOpen = 2, id = 0 } = this.service;
    const { state, unit } = this;
    // The price goes out as a number, so '12.50' becomes 12.5, while the duration stays text.
    return homeApi.serviceSet(adviceOpen, prescriptionOpen, id, Number(this.price.text), state, this.brief.text, unit, this.duration.text);
  }
}
