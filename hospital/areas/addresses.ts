/*
 * Registers the endpoints through which a doctor lists, creates and updates delivery addresses.
 * Both writes pass the submitted values through one check before anything is stored. The list and
 * the update start from the addresses with the doctor's own account id, so the id of another
 * doctor's address is answered like an unknown one.
 */
import type { Address } from '../data/addresses';
import { newId } from '../data/ids';
import { isPath } from '../data/regions';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const required = ['userName', 'userPhone', 'address'];
/** A doctor may leave out the region, but not mix two. */
const withoutRegion = { provinceCode: '', provinceName: '', cityCode: '', cityName: '', countyCode: '', countyName: '' };

/** The delivery addresses of each doctor. */
export function addresses({ api, data }: Hospital): void {
  const addressesOf = ({ doctor }: Call) => data.addresses.filter(({ doctorAccountId }) => doctorAccountId === doctor.id);
  const read = ({ values }: Call): Partial<Address> => {
    if (required.some((key) => !values[key])) throw new Refusal(1, '请填写完整的收货地址');
    // The defaults come first so that submitted values override them. An update that leaves the
    // region out therefore replaces the stored region with these defaults.
    const { id: _, ...address }: Partial<Address> = { ...withoutRegion, ...values };
    const { provinceCode, cityCode, countyCode } = address;
    if (provinceCode && !isPath(data.regions, provinceCode, cityCode, countyCode)) throw new Refusal(1, '所在地区有误，请重新选择');
    return address;
  };

  api.get('delivery/queryList', {}, (call) => {
    const own = addressesOf(call);
    return { total: own.length, data: own };
  });

  api.post('delivery/create', { keys: required }, (call) => {
    data.addresses.push({ ...(read(call) as Address), id: newId(), doctorAccountId: call.doctor.id });
  });

  api.post('delivery/update', { keys: ['id', ...required] }, (call) => {
    const address = addressesOf(call).find(({ id }) => id === call.values.id);
    if (!address) throw new Refusal(1, '地址不存在');
    // The values are read before anything is assigned, so a refusal leaves the stored address as
    // it was.
    Object.assign(address, read(call));
  });
}
