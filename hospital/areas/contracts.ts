/*
 * Serves contracts by the key in the path through a public endpoint, and tells doctors the status
 * of their agreement, with a signing address unless that status is 2.
 */
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { signingAddress } from './signing';

export function contracts(hospital: Hospital): void {
  const { api, data } = hospital;
  api.get('contract/*', { isPublic: true }, ({ rest }) => {
    const contract = data.contracts[rest];
    if (!contract) throw new Refusal(404, '协议不存在');
    // The contract is spread last, so an id, type or createTime of its own would replace these
    // values.
    return { id: Number(rest), type: 1, createTime: contract.updateTime, ...contract };
  });

  api.post('user/isAgreementStatus', { as: 'form' }, ({ doctor }) => ({
    agreementStatus: doctor.agreementStatus,
    shortUrl: doctor.agreementStatus === 2 ? '' : signingAddress(hospital, 'agreement', doctor.id),
    agreementPdf: doctor.agreementPdf,
    tenantAgreementStatus: 'OPEN',
  }));
}
