import { accountApi, orderApi } from '@/api_repository';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { PermissionUtil } from '@/base_business/permissions/PermissionUtil';
import { ask } from '@/core/ask';
import type { Route } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';

/**
 * Takes an order on, after a face check where the hospital wants one. True when the service has begun and the doctor
 * still is on the page that he did it from; leaving that page ends the matter.
 */
export async function acceptOrder(id: number | undefined, page: Route, { checksFace = true } = {}): Promise<boolean> {
  if (checksFace && !(await passFaceCheck(page))) return false;
  const answer = await ask(() => orderApi.doctorServerAdi(id ?? 0), { loading: true });
  return !!answer && page.isOpen;
}

async function passFaceCheck(page: Route): Promise<boolean> {
  const answer = await ask(() => accountApi.face(), { loading: true });
  if (!answer || !page.isOpen) return false;
  const { data: address } = answer;
  if (!address) return true;
  if (isAndroid) void PermissionUtil.requestPermission(() => undefined);
  return new Promise((resolve) => {
    DoctorHelper.toNativeSignWebView('人脸识别', address, { nvrCallbackInt: (result) => resolve(result === 1 && page.isOpen) });
  });
}
