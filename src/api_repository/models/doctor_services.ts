import { double, int, list, record, text } from '@/core/records';
import { answer } from './envelopes';

/** A service that the doctor offers, with its settings. Switches are 1 for on and 2 for off. */
export class DoctorServerInfoModel extends record({
  adviceOpen: int,
  /** 2 inquiry, 6 report interpretation, others video. */
  businessType: int,
  count: int,
  createTime: int,
  userId: int,
  userName: text,
  headPic: text,
  highestPrice: double,
  hospitalId: int,
  id: int,
  maxNumber: int,
  onSellStatus: int,
  productId: text,
  realPrice: double,
  rounds: text,
  serviceTime: text,
  /** 1 hours, 2 minutes. */
  serviceTimeUnit: int,
  serviceType: int,
  showPrice: text,
  state: int,
  subtitle: text,
  timeUnit: int,
  title: text,
  unit: int,
  updateTime: int,
  brief: text,
  prescriptionOpen: int,
}) {}
export class DoctorServerContent extends record({ data: list(DoctorServerInfoModel), total: int }) {}
export class DoctorServerData extends answer(DoctorServerContent) {}
