/*
 * Builds a card from the signed-in doctor's details and a picture of his code. The cubit asks the
 * server for the address of that picture, useOwnPicture fetches it, and an object URL comes back
 * for the image. A long press opens SaveSheet, which draws the card element itself, so the saved
 * picture holds what the page shows at that moment.
 */
import { useEffect, useRef } from 'react';
import { homeApi } from '@/api_repository';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { useBlocState, useOwned } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';
import { NvrAppBar, ToastUtil, WidgetImage } from '@/ui_kit';
import { useLongPress } from '@/ui_kit/gestures/useLongPress';
import { SaveSheet } from './SaveSheet';
import { useOwnPicture } from './useOwnPicture';
import './MyQRCode.css';

/** The doctor's business card, with the code that patients scan to follow him. */
export function MyQRCode() {
  const cubit = useOwned(() => new AnswerCubit(() => homeApi.wxQrCode()));
  useEffect(() => void cubit.load(), [cubit]);
  const card = useRef<HTMLElement>(null);
  // Undefined until both the address and the picture have arrived. Until then the asset below
  // fills the place, and a long press gives a toast instead of the sheet.
  const code = useOwnPicture(useBlocState(cubit).answer?.data);
  const offerToSave = useLongPress(() => {
    if (code) nav.openDialog(() => <SaveSheet card={card.current!} />);
    // Patients would scan the picture that stands in its place.
    else ToastUtil.show('二维码尚未加载，请重新打开此页');
  });

  // Without the defaults a missing hospital or department would be printed as the word "undefined"
  // in the line that joins the two.
  const { avatar, doctorName, technicalName, hospitalName = '', deptName = '' } = ConfigGlobal.currentUser ?? {};
  return (
    <div className="page qr-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '二维码名片' })}
      <main>
        <section ref={card} className="qr-card">
          <header>
            {avatar ? WidgetImage.getImageCircle(avatar, 52) : WidgetImage.asset('images/page_home_head_icon_default.png', { width: 52, height: 52 })}
            <div>
              <p className="qr-card-name">
                <strong>{doctorName}</strong>
                {technicalName && <span>{technicalName}</span>}
              </p>
              <p className="qr-card-hospital">{`${hospitalName} ${deptName}`}</p>
            </div>
          </header>
          <div className="qr-card-code" role="img" aria-label="我的二维码" {...offerToSave}>
            {code ? <img src={code} alt="" draggable={false} /> : WidgetImage.asset('images/page_me_qrcode.png', { width: '100%' })}
          </div>
          <p>扫一扫，关注我</p>
          <small>长按上方图片，发送给朋友，分享我的名片</small>
        </section>
      </main>
    </div>
  );
}
