/*
 * Explains each kind of business on a page of its own, which is a single picture in full width
 * under a shared title bar.
 */
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './business_type.css';

export function PageLearnMoreInquiry() {
  return <LearnMore picture="images/page_business_type_learn_more_inquiry.png" />;
}

export function PageLearnMoreAsk() {
  return <LearnMore picture="images/page_business_type_learn_more_ask.png" />;
}

/**
 * Wears the styles of the selection page, but gives the bar no callback, so going back is left to
 * the bar itself.
 */
function LearnMore({ picture }: { picture: string }) {
  return (
    <main className="business-type">
      {NvrAppBar.titleAppbar('选择业务', { isWhite: true })}
      <div className="business-type-body">{WidgetImage.asset(picture, { width: '100%' })}</div>
    </main>
  );
}
