import { overlay } from '@/core/overlay';
import { CommonButton } from '@/ui_kit';

/** Below a form that keeps every change by itself: the doctor is told so when he asks for it. */
export const SaveAndSubmit = ({ onSubmit }: { onSubmit: () => void }) =>
  CommonButton.bottomTwoButton(() => overlay.showToast('保存成功'), onSubmit, {
    leftBorderColor: 'var(--green)',
    leftTextColor: 'var(--green)',
    leftTitle: '临时保存',
  });
