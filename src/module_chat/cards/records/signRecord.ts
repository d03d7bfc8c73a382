import { DoctorHelper } from '@/base_business/DoctorHelper';
import { isServerPage } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { httpAddress, settings } from '@/core/settings';

const isForSigning = (address: string): boolean =>
  isServerPage(address) || settings.signingHosts.some((host) => address.startsWith(`${httpAddress(host)}/`));

/** Only a message tells where a medical record is signed, and anybody in the room can send one. */
export const signRecord = (address = ''): void => DoctorHelper.toNativeSignWebView('病历签名', isForSigning(address) ? address : '');
