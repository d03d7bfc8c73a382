import { accountApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';

/** Sends a doctor who still has to certify to the first page that his hospital platform has for him. */
export class TenantBusinessTypeCheck {
  /** Nothing when the server didn't say. */
  static async getTenantBusinessType(): Promise<string[] | undefined> {
    const answer = await ask(() => accountApi.tenantBusinessType(), { loading: true });
    return answer && (answer.data ?? []);
  }

  /** Tells whether there was such a page; without one the doctor stays where he is. */
  static async checkBusinessTypesAndPushPage(): Promise<boolean> {
    const types = (await this.getTenantBusinessType()) ?? [];
    if (types.length === 2) nav.reset('/doctor_business_type_select');
    else if (types.length !== 1) return false;
    else if (types[0] === 'ZXZL') nav.reset('/doctor_certify_step2', { commitType: 'login', onBackType: 'home' });
    else if (types[0] === 'WLZS') nav.reset('/pageConsultInfoSetting', { isLogin: true, onBackType: 'home' });
    else return false;
    return true;
  }
}
