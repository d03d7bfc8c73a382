import { accountApi, orderApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav, type Route } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';
import { DoctorHelper } from '../../DoctorHelper';
import { dataOf } from '../../forms/sent_once/dataOf';
import { moveOn } from '../../forms/sent_once/moveOn';
import { orderHasChanged } from './LiveOrder';
import { PermissionUtil } from '../../phone/permissions/PermissionUtil';

const inService = 3;

interface Options {
  checksFace?: boolean;
  /** Shows the face check in the app also where the phone has a signing page of its own. */
  staysInApp?: boolean;
}

/**
 * Takes an order on, after a face check where the hospital wants one. True when the service has begun and the doctor
 * still is on the page that he did it from; leaving that page ends the matter.
 */
export async function acceptOrder(id = 0, page: Route, { checksFace = true, staysInApp = false }: Options = {}): Promise<boolean> {
  if (checksFace && !(await passFaceCheck(page, staysInApp))) return false;
  const isAccepted = await moveOn(
    () => orderApi.doctorServerAdi(id),
    async () => (await dataOf(orderApi.checkServiceOrder(id)))?.state === inService,
  );
  // It may be cancelled.
  if (!isAccepted) void orderHasChanged(id);
  return isAccepted && page.isOpen;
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
