import { cutPage } from '../DoctorApi';
import type { Hospital } from '../Hospital';

export function wallet({ api, data }: Hospital): void {
  const { incomes } = data.wallet;

  api.get('sumAmount', {}, () => Number(incomes.reduce((sum, { totalAmount }) => sum + totalAmount, 0).toFixed(2)));
  api.get('myAmount', {}, () => data.wallet.balance);

  // This list counts its pages from 0.
  api.get('queryDoctorServerPayList', { keys: ['pageNo', 'pageSize'] }, ({ values }) => cutPage(incomes, values, 0));
}
