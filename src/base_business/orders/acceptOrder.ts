import { accountApi, orderApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav, type Route } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';
import { DoctorHelper } from '../DoctorHelper';
import { PermissionUtil } from '../permissions/PermissionUtil';

interface Options {
  checksFace?: boolean;
  /** Shows the face check in the app also where the phone has a signing page of its own. */
  staysInApp?: boolean;
}

/**
 * Takes an order on, after a face check where the hospital wants one. True when the service has begun and the doctor
 * still is on the page that he did it from; leaving that page ends the matter.
 */
export async function acceptOrder(id: number | undefined, page: Route, { checksFace = true, staysInApp = false }: Options = {}): Promise<boolean> {
  if (checksFace && !(await passFaceCheck(page, staysInApp))) return false;
  const answer = await ask(() => orderApi.doctorServerAdi(id ?? 0), { loading: true });
  return !!answer && page.isOpen;
}

async function passFaceCheck(page: Route, staysInApp: boolean): Promise<boolean> {
  const answer = await ask(() => accountApi.face(), { loading: true });
  if (!answer || !page.isOpen) return false;
  const { data: address } = answer;
  if (!address) return true;
  if (staysInApp) {
    const result = await nav.push('/page_web_view_sign_page', { title: '人脸识别', url: address });
    return result === 1 && page.isOpen;
  }
  if (isAndroid) void PermissionUtil.requestPermission(() => undefined);
  return new Promise((resolve) => {
    DoctorHelper.toNativeSignWebView('人脸识别', address, { nvrCallbackInt: (result) => resolve(result === 1 && page.isOpen) });
  });
}
