import { DoctorHelper } from '@/base_business/DoctorHelper';
import { isServerPage } from '@/base_business/web/addresses/HtmlProtocolHelper';

/** Only a message tells where a medical record is signed, and anybody in the room can send one. */
export const signRecord = (address = ''): void => DoctorHelper.toNativeSignWebView('病历签名', isServerPage(address) ? address : '');
