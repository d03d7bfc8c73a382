import { prescriptionApi } from '@/api_repository';
import { complaintOf, outcomeOf } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { isCalm, nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { queryOf } from '@/core/utils/queryOf';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { onAppState } from '@/platform/appState';
import { androidBridge } from '@/platform/MethodChannel';
import { isAndroid } from '@/platform/platform';
import { HtmlProtocolHelper } from '../addresses/HtmlProtocolHelper';

/** What the back key does on the signing page. */
export enum BackRule {
  /** Goes back in the web page's history first. */
  history,
  closes,
  stays,
}

/** Where a signed prescription comes from. */
export enum ComeType {
  chat,
  /** A disease-management plan: its page gives way to the signed prescription. */
  plan,
}

/** What is signed, beside the signing page's title and address. */
export interface SigningOptions {
  canJustGoBack?: BackRule;
  comeType?: ComeType;
  /** The prescription to show after its signature; 0 for any other signature. */
  pId?: number;
  /** Hears how a face check ended: 1 passed. */
  nvrCallbackInt?: (result: number) => void;
}

export interface SigningArguments extends SigningOptions {
  title: string;
  url: string;
}

/** Where the doctor signs. */
interface SigningPlace {
  page: Route | undefined;
  /** The page is the signing page itself, to be closed; otherwise the phone shows its own over it. */
  closesPage: boolean;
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
  { needPop = false, ...options }: SigningOptions & { needPop?: boolean } = {},
): void {
  if (!/^https?:\/\//i.test(url)) {
    overlay.showToast('暂时无法签名，请稍后重试');
    return;
  }
  if (isAndroid) {
    const signedFrom = nav.topPage;
    let isDone = false;
    coversApp = true;
    // Until the phone's page is there, a second tap would open another one.
    overlay.settle();
    stopListening();
    stopListening = androidBridge.listen('*', (address) => {
      const resultUrl = String(address);
      // What follows a face check may be the next signing page.
      if (queryOf(resultUrl).get('nvrType') === 'face') coversApp = false;
      if (!isDone) isDone = handlerResultUrl(resultUrl, options, { page: signedFrom, closesPage: false });
      return resultUrl;
    });
    const page = JSON.stringify({ title, url, canJustGoBack: String(options.canJustGoBack ?? BackRule.history) });
    androidBridge.invoke('toSign', page).catch((error: unknown) => {
      coversApp = false;
      logger.error(error);
    });
    return;
  }
  const args: SigningArguments = { title, url, ...options };
  if (needPop) void nav.replace('/page_web_view_sign_page', args);
  else void nav.push('/page_web_view_sign_page', args);
}

/** Signing pages whose result is being acted on: an address that comes again changes nothing. */
const settled = new WeakSet<Route>();

/** Acts on an address that the signing service goes to; most only pass through. Tells whether it was a result. */
export function handlerResultUrl(resultUrl: string, { pId = 0, comeType, nvrCallbackInt }: SigningOptions, place: SigningPlace): boolean {
  const query = queryOf(resultUrl);
  const kind = query.get('nvrType');
  if (kind !== 'face' && kind !== 'doctorEaSign' && kind !== 'doctorSign') return false;
  const signingPage = place.closesPage ? place.page : undefined;
  if (signingPage) {
    if (settled.has(signingPage)) return true;
    settled.add(signingPage);
  }

  if (kind === 'face') {
    const result = wholeNumber(query.get('result')) ?? 0;
    if (result !== 1) overlay.showToast('活体识别失败，请重试');
    signingPage?.close(result);
    nvrCallbackInt?.(result);
  } else if (kind === 'doctorEaSign') {
    setTimeout(() => signingPage?.close(), agreementSignedMs);
  } else {
    setTimeout(() => void leaveForPrescription(pId, comeType, place), signedMs);
  }
  return true;
}

/** Shows the signed prescription, if it was one and the doctor still waits for it. */
async function leaveForPrescription(pId: number, comeType: ComeType | undefined, { page, closesPage }: SigningPlace): Promise<void> {
  const isPlan = comeType === ComeType.plan;
  const outcome = pId && !isPlan ? await outcomeOf(() => prescriptionApi.getPrescriptionOrder(pId)) : undefined;
  const isAwaited = isCalm(page);
  if (closesPage) page?.close();
  if (!pId || !isAwaited) return;
  const data = outcome && 'answer' in outcome ? outcome.answer.data : undefined;
  if (isPlan) {
    const planPage = nav.canGoBack ? nav.topPage : undefined;
    openPrescription(HtmlProtocolHelper.getIllnessPlanPrescriptionCheckResult(pId, pId));
    planPage?.close();
  } else if (data) {
    openPrescription(HtmlProtocolHelper.getPrescriptionCheckResult(data.id, data.serviceOrderId ?? 0));
  } else if (outcome) {
    overlay.showToast(complaintOf(outcome));
  }
}

const openPrescription = (url: string) => void nav.push('/page_web_view', { title: '处方详情', url });
