/** Every host, key and prefix that a build is made with; `.env` tells what each one is. */
const env = import.meta.env;

const servedFrom = () => (typeof location === 'undefined' ? '' : location.host);

const servicePhone = env.VITE_SERVICE_PHONE ?? '';

export const settings = {
  domains: {
    development: env.VITE_DOMAIN_DEVELOPMENT || servedFrom(),
    test: env.VITE_DOMAIN_TEST || servedFrom(),
    production: env.VITE_DOMAIN_PRODUCTION || servedFrom(),
    test2: env.VITE_DOMAIN_TEST2 || servedFrom(),
  },
  webDomain: env.VITE_WEB_DOMAIN,
  signingHosts: (env.VITE_SIGNING_HOSTS ?? '').split(',').filter(Boolean),
  imHost: env.VITE_IM_HOST || servedFrom(),
  imRoomPasswordPrefix: env.VITE_IM_ROOM_PASSWORD_PREFIX ?? '',
  callHosts: [env.VITE_CALL_HOST_1, env.VITE_CALL_HOST_2, env.VITE_CALL_HOST_3].map((host) => host || servedFrom()),
  meetingSecret: env.VITE_MEETING_SECRET ?? '',
  meetingAppId: env.VITE_MEETING_APP_ID ?? '',
  reportEndpoints: [env.VITE_REPORT_DSN_1, env.VITE_REPORT_DSN_2, env.VITE_REPORT_DSN_3].map((dsn) => dsn ?? ''),
  pushAppKey: env.VITE_PUSH_APP_KEY ?? '',
  /** Customer service, as it is dialled and as it is shown. */
  servicePhone: { dialled: servicePhone, shown: servicePhone.replace(/^(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3') },
  feedbackMail: env.VITE_FEEDBACK_MAIL ?? '',
  storageHost: env.VITE_STORAGE_HOST || `${servedFrom()}/storage/{Bucket}`,
  sampleVideo: env.VITE_SAMPLE_VIDEO || '/films/ecg-reading.webm',
};

/** The web pages' host for a service domain. */
export function webDomainOf(domain: string): string {
  return settings.webDomain || (domain === servedFrom() ? domain : `wx.${domain}`);
}

const isThisMachine = (host: string) => /^(localhost|127(\.\d+){3}|\[::1\])(:\d+)?(\/|$)/.test(host);

export const httpAddress = (host: string): string => `${isThisMachine(host) ? 'http' : 'https'}://${host}`;
export const socketAddress = (host: string): string => `${isThisMachine(host) ? 'ws' : 'wss'}://${host}`;
