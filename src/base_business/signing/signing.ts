import { prescriptionApi } from '@/api_repository';
import { complaintOf, outcomeOf } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { queryOf } from '@/core/utils/queryOf';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { onAppState } from '@/platform/appState';
import { androidBridge } from '@/platform/MethodChannel';
import { isAndroid } from '@/platform/platform';
import { HtmlProtocolHelper } from '../web_addresses/HtmlProtocolHelper';

/** What the signing page is opened with, beside its title and address. */
export interface SigningOptions {
  /** What the back key does on the signing page: 1 closes it, 2 nothing, others go back in the web page's history. */
  canJustGoBack?: number;
  /** 1: the prescription belongs to a disease-management plan. */
  comeType?: number;
  /** The prescription to show after its signature; 0 for any other signature. */
  pId?: number;
  /** Hears how a face check ended: 1 passed. */
  nvrCallbackInt?: (result: number) => void;
}

export interface SigningArguments extends SigningOptions {
  title: string;
  url: string;
}

const agreementSignedMs = 2000;
const signedMs = 3000;

let stopListening: () => void = () => undefined;

/** Android shows the signing page over the whole app: it is gone when the app is in front again. */
let coversApp = false;
if (isAndroid) onAppState((isActive) => (coversApp &&= !isActive));

export const isSigning = (): boolean => coversApp || nav.topPage?.name === '/page_web_view_sign_page';

/**
 * Opens a page of the signing service, for a signature or a face check. `needPop` puts it in place of the current page. A
 * server that gave no address leaves nothing to open.
 */
export function toNativeSignWebView(
  title: string,
  url: string,
  { canJustGoBack = 0, comeType = 0, needPop = false, pId = 0, nvrCallbackInt }: SigningOptions & { needPop?: boolean } = {},
): void {
  if (!/^https?:\/\//i.test(url)) {
    overlay.showToast('暂时无法签名，请稍后重试');
    return;
  }
  if (isAndroid) {
    const signedFrom = nav.topPage;
    let isDone = false;
    coversApp = true;
    stopListening();
    stopListening = androidBridge.listen('*', (address) => {
      const resultUrl = String(address);
      // What follows a face check may be the next signing page.
      if (queryOf(resultUrl).get('nvrType') === 'face') coversApp = false;
      if (!isDone) isDone = handlerResultUrl(resultUrl, signedFrom, pId, comeType, nvrCallbackInt, false);
      return resultUrl;
    });
    const page = JSON.stringify({ title, url, canJustGoBack: String(canJustGoBack) });
    androidBridge.invoke('toSign', page).catch((error: unknown) => {
      coversApp = false;
      logger.error(error);
    });
    return;
  }
  const args: SigningArguments = { title, url, pId, comeType, canJustGoBack, nvrCallbackInt };
  if (needPop) void nav.replace('/page_web_view_sign_page', args);
  else void nav.push('/page_web_view_sign_page', args);
}

/** Signing pages whose result is being acted on: an address that comes again changes nothing. */
const settled = new WeakSet<Route>();

/**
 * Acts on an address that the signing service goes to; most only pass through. `page` is the signing page when it is to be
 * closed, otherwise the page that the doctor signs from. Tells whether the address was a result.
 */
export function handlerResultUrl(
  resultUrl: string,
  page: Route | undefined,
  pId: number,
  comeType: number,
  callback: ((result: number) => void) | undefined,
  closesPage: boolean,
): boolean {
  const query = queryOf(resultUrl);
  const kind = query.get('nvrType');
  if (kind !== 'face' && kind !== 'doctorEaSign' && kind !== 'doctorSign') return false;
  const signingPage = closesPage ? page : undefined;
  if (signingPage) {
    if (settled.has(signingPage)) return true;
    settled.add(signingPage);
  }

  if (kind === 'face') {
    const result = wholeNumber(query.get('result')) ?? 0;
    if (result !== 1) overlay.showToast('活体识别失败，请重试');
    signingPage?.close(result);
    callback?.(result);
  } else if (kind === 'doctorEaSign') {
    setTimeout(() => signingPage?.close(), agreementSignedMs);
  } else {
    const origin = signingPage ? pageBelow(signingPage) : page;
    setTimeout(() => void showSigned(pId, comeType, signingPage, origin), signedMs);
  }
  return true;
}

function pageBelow(page: Route): Route | undefined {
  return nav.routes.slice(0, nav.routes.indexOf(page)).findLast((route) => route.isOpen && !route.isDialog);
}

/** Leaves the signing page for the signed prescription, if it was one. */
async function showSigned(pId: number, comeType: number, signingPage?: Route, origin?: Route): Promise<void> {
  if (!pId) {
    signingPage?.close();
    return;
  }
  if (comeType === 1) {
    signingPage?.close();
    const url = HtmlProtocolHelper.getIllnessPlanPrescriptionCheckResult(pId, pId);
    // Only the page that he signed from gives way: the doctor may have gone elsewhere, and the main page stays.
    openPrescription(url, nav.topPage === origin && nav.canGoBack ? origin : undefined);
    return;
  }
  const outcome = await outcomeOf(() => prescriptionApi.getPrescriptionOrder(pId));
  signingPage?.close();
  const data = 'answer' in outcome ? outcome.answer.data : undefined;
  if (data) openPrescription(HtmlProtocolHelper.getPrescriptionCheckResult(data.id, data.serviceOrderId ?? 0));
  else overlay.showToast(complaintOf(outcome));
}

function openPrescription(url: string, replaced?: Route): void {
  void nav.push('/page_web_view', { title: '处方详情', url });
  replaced?.close();
}
