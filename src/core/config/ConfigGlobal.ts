import type { Connectivity } from '@/platform/connectivity';
import { readAppVersion, readDevice } from '@/platform/deviceInfo';
import { isAndroid, isIos } from '@/platform/platform';
import { HttpManagerClient } from '../http/HttpManagerClient';
import type { Interceptor } from '../http/HttpClient';
import { logger } from '../log/logger';
import { nav } from '../navigation';
import { parseJson, type Json } from '../records';
import { httpAddress, settings, socketAddress, webDomainOf } from '../settings';
import { NvrSharePreference } from './NvrSharePreference';
import type { SharedRecords } from './SharedRecords';

interface Start {
  interceptors: Interceptor[];
  readUser: (json: Json) => SharedRecords['currentUser'];
}

/** What the whole process shares: the environment with its addresses, the signed-in doctor, facts about the phone. */
export class ConfigGlobal {
  /** 1 development, 2 test, 3 production, 4 second test. */
  static onlineType = 3;
  static currentUser: SharedRecords['currentUser'] | undefined;
  static appVersionName = '';
  static deviceData: Record<string, string> = {};
  static connectivityResult: Connectivity = 'none';
  static pushRegistrationId = '';
  static readonly navigatorState = nav;

  static homeInfo: SharedRecords['homeInfo'] | undefined;
  static showSchoolTab = false;
  /** The total of the home menus' unread counts, shown on the app's icon. */
  static homeMenuBadgeCount = 0;
  static homeRefreshTimer: ReturnType<typeof setInterval> | undefined;
  static meetingTimerStopped = false;
  static callDurationSeconds = 0;
  static remainingScore = 0;
  static patientLabels: SharedRecords['patientLabel'][] = [];

  static async init({ interceptors, readUser }: Start): Promise<void> {
    await Promise.all([NvrSharePreference.init(), this.initPlatformDeviceState()]);
    this.currentUser = restoreUser(readUser);
    const proxy = NvrSharePreference.getStringCache('test_proxy');
    HttpManagerClient.init(this.baseUrl, interceptors, proxy, this.shortBaseUrl);
  }

  static get doMainName(): string {
    const { development, test, production, test2 } = settings.domains;
    return { 2: test, 3: production, 4: test2 }[adoptedEnvironment()] ?? development;
  }

  static get baseUrl(): string {
    return `${this.shortBaseUrl}doctor/v1/`;
  }

  static get shortBaseUrl(): string {
    return `${httpAddress(this.doMainName)}/doctor-api/`;
  }

  static get imSocketUrl(): string {
    adoptedEnvironment();
    return `${socketAddress(settings.imHost)}/chat`;
  }

  static get imBaseUrl(): string {
    adoptedEnvironment();
    return `${httpAddress(settings.imHost)}/middle-im`;
  }

  static get sentryUrl(): string {
    const [first = '', second = '', third = ''] = settings.reportEndpoints;
    return { 1: first, 2: second, 3: second }[adoptedEnvironment()] ?? third;
  }

  /** The video layer's word for the environment; the only address that doesn't follow a developer's later choice. */
  static get envMeetingString(): string {
    const word = { 1: 'dev', 2: 'test' }[this.onlineType] ?? 'online';
    return isIos ? { dev: 'Developer', test: 'Test', online: 'Online' }[word]! : word;
  }

  // The web pages stay where the first one was opened, whatever environment a developer picks later.
  static #baseHtmlUrl: string | undefined;

  static get baseHtmlUrl(): string {
    return (this.#baseHtmlUrl ??= httpAddress(webDomainOf(this.doMainName)));
  }

  static get visitFormBaseUrl(): string {
    return `${this.baseHtmlUrl}/wx`;
  }

  static get requestFormBaseUrl(): string {
    return `${this.baseHtmlUrl}/wx/checkService/applicationForm`;
  }

  static get requestFormQuestionBaseUrl(): string {
    return `${this.baseHtmlUrl}/wx/questionnaire`;
  }

  static async initPlatformDeviceState(): Promise<void> {
    this.appVersionName = await readAppVersion();
    this.deviceData = { app_version: this.appVersionName };
    try {
      const { brand, model, name, systemName, systemVersion } = await readDevice();
      const facts = isAndroid ? { brand, model, display: systemVersion } : { name, systemName, systemVersion, model };
      Object.assign(this.deviceData, facts);
    } catch {
      this.deviceData['Error:'] = 'Failed to get platform version.';
    }
  }
}

/** A developer's choice on the proxy page wins over the environment that the build starts with. */
function adoptedEnvironment(): number {
  const chosen = NvrSharePreference.getIntCache('online_type') ?? 0;
  if (chosen > 0) ConfigGlobal.onlineType = chosen;
  return ConfigGlobal.onlineType;
}

/** A text that isn't a doctor's record leaves nobody signed in; the app must start all the same. */
function restoreUser(readUser: Start['readUser']): SharedRecords['currentUser'] | undefined {
  const stored = NvrSharePreference.getStringCache('user_info');
  if (!stored) return undefined;
  try {
    return readUser(parseJson(stored));
  } catch (error) {
    logger.error('the stored doctor is unreadable', error);
    return undefined;
  }
}
