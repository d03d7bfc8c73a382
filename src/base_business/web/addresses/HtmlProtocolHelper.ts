import { ConfigGlobal } from '@/core/config';

/** Whether a page is the server's own, and may ask the app for something in the doctor's name. */
export const isServerPage = (address: string): boolean =>
  URL.canParse(address) && [ConfigGlobal.baseHtmlUrl, ConfigGlobal.shortBaseUrl].some((own) => new URL(own).origin === new URL(address).origin);

/** The addresses of the server's web pages. Each carries the doctor's token: the page acts for him. */
export class HtmlProtocolHelper {
  static getPrescriptionCheckResult(prescriptionId: number, serviceOrderId: number, { type = 0 } = {}): string {
    const address = prescriptionPage(`serviceOrderId=${serviceOrderId}&prescriptionId=${prescriptionId}`);
    return type === 1 ? `${address}&type=1` : address;
  }

  static getNewPrescriptionCheckResult(id: number): string {
    return prescriptionPage(`orderId=${id}&prescriptionId=${id}`);
  }

  /** With `hideBtn` the page offers no buttons, and the prescription stands for its order. */
  static getIllnessPlanPrescriptionCheckResult(
    orderId: number,
    prescriptionId: number,
    { hideBtn }: { hideBtn?: unknown } = {},
  ): string {
    return hideBtn === undefined
      ? prescriptionPage(`orderId=${orderId}&prescriptionId=${prescriptionId}&type=1`)
      : prescriptionPage(`orderId=${prescriptionId}&prescriptionId=${prescriptionId}&hideBtn=1`);
  }

  /** The doctor as his patients see him. */
  static getDoctorHome(): string {
    return `${ConfigGlobal.baseHtmlUrl}/doctor/home?token=${token()}`;
  }

  static getHealthSchoolVideoDetail(id: number, name: string): string {
    return schoolPage('video/detail', name, `id=${id}`);
  }

  static getHealthSchoolArticleDetail(id: number, name: string): string {
    return schoolPage('article/detail', name, `id=${id}`);
  }

  static getHealthSchoolVideoList(parentId: number, name: string): string {
    return schoolPage('video/list', name, `parentId=${parentId}`);
  }

  static getHealthSchoolArticleList(parentId: number, name: string): string {
    return schoolPage('article/list', name, `parentId=${parentId}`);
  }
}

const token = () => ConfigGlobal.currentUser?.token ?? '';

const prescriptionPage = (query: string) => `${ConfigGlobal.baseHtmlUrl}/d/rp?token=${token()}&${query}`;

function schoolPage(path: string, name: string, object: string): string {
  const account = `accountType=1&accountId=${ConfigGlobal.currentUser?.id ?? ''}`;
  // The name has to survive as one value; everything else is only made fit for an address.
  const [start, end] = [`${ConfigGlobal.baseHtmlUrl}/patient/cms/${path}?token=${token()}&name=`, `&${account}&${object}`];
  return encodeURI(start) + encodeURI(name).replace(/[&=#+?]/g, encodeURIComponent) + encodeURI(end);
}
