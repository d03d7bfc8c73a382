import { action, makeObservable, observable, observableRef } from 'mobx';
import { TenantBusinessTypeCheck } from '@/base_business/doctor/tenant_check/TenantBusinessTypeCheck';

export class BusinessTypeController {
  /** What the tenant offers: "ZXZL" online diagnosis and treatment, "WLZS" online consulting room. */
  types: string[] = [];
  hasFailed = false;

  constructor() {
    makeObservable(this, { types: observableRef, hasFailed: observable, setTypes: action });
  }

  async getTenantBusinessType(): Promise<void> {
    this.setTypes(await TenantBusinessTypeCheck.getTenantBusinessType());
  }

  setTypes(types: string[] | undefined): void {
    this.types = types ?? [];
    this.hasFailed = !types;
  }
}
