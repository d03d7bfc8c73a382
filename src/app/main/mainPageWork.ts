/*
 * Starts the work that can wait until the main page is there: push, connectivity, error reports,
 * video calls, and the controller's first requests. The parts run side by side, and those that can
 * fail log it themselves, so none holds up another. The returned function belongs in the page's
 * effect cleanup.
 */
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { currentConnectivity, onConnectivityChange } from '@/platform/connectivity';
import { CallVideoServiceManager } from '@/module_chat/calls/CallVideoServiceManager';
import { onAppState } from '@/platform/appState';
import { androidBridge, meetingChannel } from '@/platform/MethodChannel';
import { isAndroid } from '@/platform/platform';
import { setReportUser, startErrorReports } from '../errorReports';
import type { MainPageController } from './MainPageController';
import { setUpPush } from './pushSetup';

const reportsDelayMs = 1000;
const callsDelayMs = 3000;

/** What has to happen once a doctor is in and nothing before needed. Returns how to end it. */
export function startMainPageWork(controller: MainPageController): () => void {
  // Takes both the first answer and every later change.
  const keepConnectivity = (connectivity: typeof ConfigGlobal.connectivityResult) => {
    ConfigGlobal.connectivityResult = connectivity;
  };
  void setUpPush();
  // The first page that the doctor opens shouldn't wait for the features' tables.
  import('../features/FeaturePage').catch(logger.error);
  currentConnectivity().then(keepConnectivity, logger.error);
  const stopWatching = onConnectivityChange(keepConnectivity);
  NvrSharePreference.setBoolCache('welcome_main_guide_show', true);
  // Kept so that leaving early cancels what hasn't started yet; clearing a timer that has fired
  // does nothing.
  const timers = [
    setTimeout(() => void initReports().catch(logger.error), reportsDelayMs),
    setTimeout(initCalls, callsDelayMs),
  ];
  void controller.netPatientRedCount();
  void controller.netDoctorAgreementStatus();
  const stopObserving = onAppState((isActive) => logger.info(isActive ? 'the app is in front' : 'the app is in the background'));
  // The push listeners aren't ended here: setUpPush replaces them when it next runs.
  return () => {
    stopWatching();
    stopObserving();
    timers.forEach(clearTimeout);
  };
}

async function initReports(): Promise<void> {
  // Waits because setReportUser does nothing while there is no client. That is also the case when
  // the agreement flag isn't set or the address is empty.
  if (NvrSharePreference.getBoolCache('user_agreement')) await startErrorReports(ConfigGlobal.sentryUrl);
  const { brand = 'null', display = 'null' } = ConfigGlobal.deviceData;
  const doctor = ConfigGlobal.currentUser;
  // Missing parts become the word null, so without a doctor and device data the id is
  // "null-null-null".
  setReportUser({ id: `${doctor?.mobile ?? 'null'}-${brand}-${display}`, username: doctor?.doctorName ?? '未登录' });
}

function initCalls(): void {
  CallVideoServiceManager._getInstance().connect();
  const environment = ConfigGlobal.envMeetingString;
  // Android takes the environment as a bare text, the other channel as a field of an object.
  const told = isAndroid ? androidBridge.invoke('initVideoEnv', environment) : meetingChannel.invoke('init', { env: environment });
  told.catch((error: unknown) => logger.info('no video layer', error));
}
