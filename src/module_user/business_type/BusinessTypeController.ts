import { action, makeObservable, observableRef } from 'mobx';
import { TenantBusinessTypeCheck } from '@/base_business/tenant_check/TenantBusinessTypeCheck';

export class BusinessTypeController {
  /** What the tenant offers: "ZXZL" online diagnosis and treatment, "WLZS" online consulting room. */
  types: string[] = [];

  constructor() {
    makeObservable(this, { types: observableRef, setTypes: action });
  }

  async getTenantBusinessType(): Promise<void> {
    this.setTypes((await TenantBusinessTypeCheck.getTenantBusinessType()) ?? []);
  }

  setTypes(types: string[]): void {
    this.types = types;
  }
}
