import { accountApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';

/** Sends a doctor who still has to certify to the first page that his hospital platform has for him. */
export class TenantBusinessTypeCheck {
  static getTenantBusinessType(onTypes: (types: string[]) => void): void {
    void ask(() => accountApi.tenantBusinessType(), { loading: true }).then((answer) => {
      if (answer) onTypes(answer.data ?? []);
    });
  }

  static checkBusinessTypesAndPushPage(): void {
    this.getTenantBusinessType((types) => {
      if (types.length === 2) nav.reset('/doctor_business_type_select');
      if (types.length !== 1) return;
      if (types[0] === 'ZXZL') nav.reset('/doctor_certify_step2', { commitType: 'login', onBackType: 'home' });
      if (types[0] === 'WLZS') nav.reset('/pageConsultInfoSetting', { isLogin: true, onBackType: 'home' });
    });
  }
}
