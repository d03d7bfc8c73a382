/*
 * Nests one address record twice, as an item of a page whose list is required and as the `data` of
 * an answer, where that page may be missing.
 */
import { int, record, text } from '@/core/records';
import { answer, fullPage } from './envelopes';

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
export class DoctorAddressDataBean extends fullPage(AddressBean) {}
export class DoctorAddressModel extends answer(DoctorAddressDataBean) {}
