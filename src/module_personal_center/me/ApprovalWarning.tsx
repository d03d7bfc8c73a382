/*
 * Shows why the features are closed to an unapproved doctor. The Approval value is itself the
 * sentence on the card, and only a rejected doctor also gets a button to submit again.
 */
import { homePageBus, HomePageRefreshEvent } from '@/base_business/page_parts/refresh/buses';
import { nav } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit';
import { Approval } from './approval';

/** Tells an unapproved doctor what keeps the features closed. */
export function ApprovalWarning({ approval }: { approval: Approval }) {
  const resubmit = async () => {
    // Waits until the settings page is left, so the refresh event comes after any change made
    // there. MePage passes false to this same route.
    await nav.push('/pageMyInfoSetting', true);
    void homePageBus.add(new HomePageRefreshEvent());
  };
  return (
    <div className="me-card me-warning">
      {WidgetImage.asset('images/page_me_warning.png')}
      <span>{approval}</span>
      {approval === Approval.rejected && (
        <button type="button" onClick={() => void resubmit()}>
          重新提交
          {WidgetImage.asset('images/common_to_right_yellow.png')}
        </button>
      )}
    </div>
  );
}
