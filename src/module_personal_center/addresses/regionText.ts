import type { AddressBean } from '@/api_repository/models';

/** 浙江省 杭州市 西湖区 */
export const regionText = ({ provinceName, cityName, countyName }: Pick<AddressBean, 'provinceName' | 'cityName' | 'countyName'>): string =>
  [provinceName, cityName, countyName].join(' ');
