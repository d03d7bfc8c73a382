/*
 * Builds two sample addresses for account 1001, taking the codes of province, city and county from
 * the given regions so that they agree with that list.
 */
import type { Region } from './regions';

/** Where doctors want things to be sent. */
export interface Address {
  id: number;
  doctorAccountId: number;
  userName: string;
  userPhone: string;
  provinceCode: string;
  provinceName: string;
  cityCode: string;
  cityName: string;
  countyCode: string;
  countyName: string;
  address: string;
}

export function createAddresses(regions: Region[]): Address[] {
  // A parent id narrows the search to one province or city. The regions must contain the names
  // used below: a missing one gives undefined, and reading its `id` throws.
  const place = (name: string, parent?: string) => regions.find((region) => region.name === name && (!parent || region.parent === parent))!;
  const province = place('浙江省');
  const city = place('杭州市', province.id);
  const addressIn = (countyName: string, address: string, userName: string, userPhone: string, id: number): Address => ({
    id,
    doctorAccountId: 1001,
    userName,
    userPhone,
    provinceCode: province.id,
    provinceName: province.name,
    cityCode: city.id,
    cityName: city.name,
    countyCode: place(countyName, city.id).id,
    countyName,
    address,
  });
  return [
    addressIn('西湖区', '文三路268号仁和医院心血管内科', '林若溪', '13800000001', 601),
    addressIn('滨江区', '江南大道1088号阳光苑3幢2单元1501室', '林建业', '13900001234', 602),
  ];
}
