import { int, list, record, required, text } from '@/core/records';
import { answer } from './envelopes';

export class AddressBean extends record(
  {
    pageNo: int,
    pageSize: int,
    id: int,
    userName: text,
    provinceName: text,
    cityName: text,
    countyName: text,
    address: text,
    userPhone: text,
    provinceCode: text,
    cityCode: text,
    countyCode: text,
    startIndex: int,
  },
  { onlyPresent: true },
) {}
export class DoctorAddressDataBean extends record({ total: required(int), data: required(list(AddressBean)) }) {}
export class DoctorAddressModel extends answer(DoctorAddressDataBean) {}
