import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { pictureOf } from '@/ui_kit/images/pictureOf';
import './empty.css';

/** Stands in the place of a page that could not be loaded. */
export function PageCommonRetry({ onRetry }: { onRetry: () => void }) {
  return (
    <div className="page-retry">
      <img src={pictureOf('images/common_offline_icon.png')} alt="" draggable={false} />
      <p className="page-retry-text">网络不给力</p>
      {WidgetButton.getBtnNormalForAll(() => onRetry(), '请重试')}
    </div>
  );
}
