import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

export function contracts({ api, data }: Hospital): void {
  api.get('contract/*', { isPublic: true }, ({ rest }) => {
    const contract = data.contracts[rest];
    if (!contract) throw new Refusal(404, '协议不存在');
    return contract;
  });

  api.post('user/isAgreementStatus', { as: 'form' }, ({ doctor }) => ({
    agreementStatus: doctor.agreementStatus,
    shortUrl: '',
    agreementPdf: doctor.agreementPdf,
    tenantAgreementStatus: 'OPEN',
  }));
}
