import { nav } from '@/core/navigation';

export const signingRoute = '/page_web_view_sign_page';

/** The employment agreement's signing page; `onEnd` hears when it closes. */
export function openAgreementPage(shortUrl: string | undefined, onEnd: () => void): void {
  void nav
    .push(signingRoute, { title: '互联网医院聘用协议', url: shortUrl ?? '', pId: 0, comeType: 0, canJustGoBack: 2 })
    .then(onEnd);
}
