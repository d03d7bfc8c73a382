import { HttpManagerClient } from '@/core/http/HttpManagerClient';

export const isPhoneNumber = (text: string): boolean => /^1\d{10}$/.test(text);

/** The server asks for the code in a captcha picture, or says what was wrong with the last one. */
export const wantsCaptcha = (code: number): boolean => code >= 1043 && code <= 1046;

export function captchaAddress(phone: string): string {
  const service = HttpManagerClient.clientBaseUrl.slice(0, -'/doctor/v1/'.length);
  return `${service}/imageCode/getImageCode?mobile=${encodeURIComponent(phone)}`;
}
