/*
 * Asks for the doctor's agreement status, which `ErrorInterceptors` checks when an answer demands
 * a signature, and for his accounts.
 */
import { DoctorAgreementStatusModel, MeChangeAccountListModel } from './models';
import { get, post, repository, service } from './operation';

export const apiClientUserManager = service({
  isAgreementStatus: post('/user/isAgreementStatus', [], DoctorAgreementStatusModel, { as: 'form' }),
  changeAccountList: get('/user/getTenantList', [], MeChangeAccountListModel),
});

/**
 * Without a map of other names, the calls keep those of the client.
 */
export class UserManagerRepository extends repository(apiClientUserManager) {}
