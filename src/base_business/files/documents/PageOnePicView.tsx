/*
 * Shows one picture of a document under a title bar, with a notice above it when its prescription
 * order has been rejected. The address first passes through pictureAddress, so "a/1.pdf" is loaded
 * as "a/1.png", and FreshPicture then fetches it or, for an empty address, shows the empty page.
 * The order is asked for separately, so the picture doesn't wait for the answer.
 */
import { prescriptionApi } from '@/api_repository';
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { S } from '@/core/screen';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { WidgetText } from '@/ui_kit/texts/WidgetText';
import { useEffect, useState } from 'react';
import { PageCommonEmpty } from '../../page_parts/empty/PageCommonEmpty';
import { rejectedPrescription } from '../../enumerations';
import { FreshPicture } from './FreshPicture';
import './documents.css';

export interface OnePictureArguments {
  /**
   * Any value will do, since String() makes the text of the bar from it: 12 is shown as "12".
   */
  title?: unknown;
  url?: string;
  /** Tells above the picture when this order has been rejected. */
  prescriptionOrderId?: number;
}

/** One picture of a document, such as a prescription sheet. */
export function PageOnePicView({ title = '', url = '', prescriptionOrderId = 0 }: OnePictureArguments) {
  const rejectedOrder = useRejectedOrder(prescriptionOrderId);
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: String(title), isWhiteTheme: true })}
      <main className="document-body">
        {rejectedOrder && (
          <div className="document-notice">
            {WidgetImage.asset('images/common_tip.png')}
            {WidgetText.getTextNormal('处方已被驳回', { color: 'var(--red)', fontSize: S(13) })}
          </div>
        )}
        <FreshPicture address={pictureAddress(url)} substitute={<PageCommonEmpty kind={0} />} />
      </main>
    </div>
  );
}

/** The server keeps a picture of each PDF file beside it. */
const pictureAddress = (url: string) => (url.endsWith('pdf') ? `${url.slice(0, -3)}png` : url);

/**
 * Undefined stands alike for an order still loading and for one with another status, so the notice
 * appears only once the rejection is known.
 */
function useRejectedOrder(id: number): MedicineSuggestContentModel | undefined {
  const [order, setOrder] = useState<MedicineSuggestContentModel>();
  useEffect(() => {
    // The page's default of 0 means that there is no order to ask about.
    if (id <= 0) return;
    void prescriptionApi.getPrescriptionOrder(id).then(({ data }) => {
      if (data?.status === rejectedPrescription) setOrder(data);
    });
  }, [id]);
  return order;
}
