import type { UserBaseModel } from '@/api_repository/models';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';

/** The main page is closed to this doctor: he stands before the sign-in page again and should know why. */
export function explainReview({ approvalStatus, auditReason }: UserBaseModel): void {
  const refusal = ['医生信息审核不通过', auditReason].filter(Boolean).join('：');
  WidgetDialog.showOKAlert(
    (dialog) => dialog.close(),
    approvalStatus === 3 ? refusal : '您的注册医生信息已提交，请耐心等待审核',
    '温馨提示',
  );
}
