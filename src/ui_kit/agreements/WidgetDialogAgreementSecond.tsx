import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { exitApp } from '@/platform/exitApp';
import { AgreementCard } from './AgreementCard';

/** For `nav.openDialog`: the doctor has to answer. */
export const unavoidable = { closesOnTapOutside: false, closesOnBack: false };

/** What follows a refusal: the doctor leaves, or sees the refused dialog again. */
export function WidgetDialogAgreementSecond({ onShowAgain }: { onShowAgain: () => void }) {
  const route = useRoute();
  const showAgain = () => {
    route.close();
    onShowAgain();
  };
  const leave = () => void exitApp().catch(() => overlay.showToast('请从屏幕底部向上滑动，关闭应用'));
  return (
    <AgreementCard title="温馨提示" height={250} paddingTop={13} refuse={['退出应用', leave]} accept={['查看协议', showAgain]}>
      {'1.您需要同意本隐私权政策和用户协议才能继续使用Nuvarel\n\n 2.若您不同意本隐私权政策和用户协议，很遗憾我们将无法为您提供服务'}
    </AgreementCard>
  );
}
