import { isObject } from '@/core/records/fields';
import { UserManagerRepository } from '@/api_repository';
import { ConfigGlobal, session } from '@/core/config';
import { HttpFailure, Taken, type HttpRequest, type HttpResponse, type Interceptor } from '@/core/http/HttpClient';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { currentConnectivity } from '@/platform/connectivity';
import { androidBridge, meetingChannel } from '@/platform/MethodChannel';
import { isIos } from '@/platform/platform';

const expiredCodes = [2010, 1008, 1009];
/** Of an account that is being asked for: it can't be entered. */
const closedCode = 1009;
const agreementCode = 2017;
/** A hung video layer must not keep a signed-out doctor on a dead page. */
const quitMeetingMs = 1000;

/** Refuses requests while offline, and takes over expired sign-ins and the demand to sign the employment agreement. */
export class ErrorInterceptors implements Interceptor {
  constructor(
    private readonly onLoginExpired: () => void,
    private readonly onAgreementDone: () => void,
  ) {}

  async onRequest(request: HttpRequest): Promise<void> {
    if ((await currentConnectivity()) === 'none') throw new HttpFailure('offline', request);
  }

  onResponse({ request, data }: HttpResponse): void {
    const code = isObject(data) && typeof data.code === 'number' ? data.code : undefined;
    const { session: madeIn } = request;
    const isSigningIn = madeIn === session.pending;
    // Who asked has signed out or changed his account meanwhile: the answer is no longer anybody's.
    if (madeIn?.token && !isSigningIn && madeIn !== session.present) throw new Taken(code);
    if (code === agreementCode) {
      // The check asks the server itself; an answer that demands the check again would go round for ever.
      if (!request.url.includes('/user/isAgreementStatus')) void this.netDoctorAgreementStatus();
      throw new Taken(code);
    }
    if (!madeIn?.token || !expiredCodes.includes(code ?? 0) || (isSigningIn && code === closedCode)) return;
    // A sign-in on its way may have ended the present one already; only its own request tells that it can't go on.
    if (madeIn === session.current) void this.expire(data);
    throw new Taken(code);
  }

  private async expire(answer: unknown): Promise<void> {
    session.end();
    logger.info('退出到登录页', answer);
    overlay.closeTop();
    const channel = isIos ? meetingChannel : androidBridge;
    await Promise.race([
      channel.invoke('quitMeeting', {}).catch(() => undefined),
      new Promise((resolve) => setTimeout(resolve, quitMeetingMs)),
    ]);
    ConfigGlobal.meetingTimerStopped = true;
    overlay.showToast('登录已超时，请重新登录');
    this.onLoginExpired();
  }

  async netDoctorAgreementStatus(): Promise<void> {
    try {
      const { code, data } = await new UserManagerRepository().isAgreementStatus();
      if (code !== 0) return;
      const { askForSignature, mustSign } = await import('./agreementPage');
      if (data && mustSign(data)) {
        askForSignature(data.shortUrl, this.faceCallBack);
        return;
      }
      const doctor = ConfigGlobal.currentUser;
      if (doctor) {
        doctor.agreementStatus = 2;
        doctor.agreementPdf = data?.agreementPdf;
        session.save();
      }
      this.onAgreementDone();
    } catch (error) {
      logger.error(error);
    }
  }

  faceCallBack = (): void => void this.netDoctorAgreementStatus();
}
