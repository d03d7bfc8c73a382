/*
 * Shows a rejected prescription as a picture under the cause of its rejection, with a button that
 * leads to the editor. The picture's address is derived from that of the PDF, and the prescription
 * handed over with the arguments is passed on to the editor unchanged.
 */
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { FreshPicture } from '@/base_business/files/documents/FreshPicture';
import '@/base_business/files/documents/documents.css';
import { nav, useRoute } from '@/core/navigation';
import { S } from '@/core/screen';
import { NvrAppBar, WidgetButton, WidgetImage, WidgetText } from '@/ui_kit';
import './rejected.css';

export interface RejectedPictureArguments {
  title?: string;
  /** Of the prescription's PDF file; the server keeps a picture beside it. */
  url?: string;
  cause?: string;
  orderRejectItemEntity?: MedicineSuggestContentModel;
}

/** The paper of a rejected prescription, from which the doctor goes on to correct it. */
export function PageOnePicRejectView({ title = '', url = '', cause = '', orderRejectItemEntity: prescription }: RejectedPictureArguments) {
  const route = useRoute();
  // Without a prescription the button does nothing. Otherwise the editor replaces this page's
  // route, so going back does not lead here again.
  const change = () => {
    if (prescription) void nav.replace('/page_medicine_detail_edit', prescription, route);
  };
  const substitute = <div className="rejected-picture-missing">{WidgetImage.asset('images/page_home_head_icon_default.png')}</div>;
  // The picture's address swaps the last three characters of the url: 'rp/12.pdf' gives
  // 'rp/12.png'. The url therefore has to end in its extension, and one shorter than three
  // characters gives an empty address.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title, isWhiteTheme: true })}
      <main className="document-body">
        <div className="document-notice">
          {WidgetImage.asset('images/common_tip.png')}
          {WidgetText.getTextNormal('处方已被驳回', { color: 'var(--red)', fontSize: S(13) })}
        </div>
        <p className="rejected-cause">驳回原因：【{cause}】</p>
        <FreshPicture address={url.length < 3 ? '' : `${url.slice(0, -3)}png`} substitute={substitute} />
      </main>
      <div className="rejected-bottom">{WidgetButton.getBtnOldNormal(change, '立即修改')}</div>
    </div>
  );
}
