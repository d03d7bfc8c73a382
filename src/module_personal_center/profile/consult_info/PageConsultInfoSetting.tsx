import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { certificationDraft, profileDraft } from '@/base_business/certification/certificationDraft';
import { pickAvatar } from '@/base_business/certification/pickAvatar';
import { PracticeRows } from '@/base_business/certification/PracticeRows';
import { useUnsavedChanges } from '@/base_business/drafts/useUnsavedChanges';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { useWayHome } from '@/base_business/tenant_check/useWayHome';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { CommonButton, CommonListItem, NvrAppBar } from '@/ui_kit';
import { DoctorController } from '../DoctorController';
import { PaperCards } from '../PaperCards';
import '@/base_business/certification/form-card.css';
import '../profile.css';

export interface ConsultInfoArguments {
  /** A first certification; otherwise the doctor changes his profile. */
  isLogin: boolean;
  /** "home": the back arrow leads to the main page. */
  onBackType: string;
}

/** The form about the doctor of a consulting room. */
export const PageConsultInfoSetting = observer(function PageConsultInfoSetting({ isLogin, onBackType }: ConsultInfoArguments) {
  const route = useRoute();
  const controller = useOwned(
    () => new DoctorController({ draft: isLogin ? certificationDraft() : profileDraft(), startsFromProfile: !isLogin }),
  );
  // What was begun for a first certification waits on the phone, so that he can leave at any time.
  const leave = useUnsavedChanges(() => !isLogin && controller.isChanged, () => controller.draft.clear());
  const leadsHome = onBackType === 'home';
  const goHome = useWayHome(leadsHome);
  const { stage, editable } = controller;

  useEffect(() => void controller.open(), [controller]);

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('完善医生信息', { leftCallback: leadsHome ? goHome : leave })}
      {stage === 'failed' && <PageCommonRetry onRetry={() => void controller.open()} />}
      {stage === 'open' && (
        <main className="page-cards">
          <Person controller={controller} />
          <PaperCards controller={controller} idCard={{ editable, portraitLabel: '拍摄人面像' }} />
        </main>
      )}
      {stage === 'open' &&
        editable &&
        CommonButton.bottomTwoButton(
          () => controller.saveDraft(),
          () => void controller.consultDoctorSubmit(isLogin, route),
          { leftBorderColor: 'var(--green)', leftTextColor: 'var(--green)', leftTitle: '临时保存' },
        )}
    </div>
  );
});

const Person = observer(function Person({ controller }: { controller: DoctorController }) {
  const { choices, editable: enabled } = controller;
  return (
    <section className="form-card">
      {CommonListItem.listItem(controller.doctorName, '请输入姓名', '姓名', { enabled })}
      {CommonListItem.listItemWithImage(choices.avatar, () => enabled && pickAvatar(controller))}
      {CommonListItem.listItemWithRadio(choices.sex, { onChange: (sex) => controller.chooseSex(sex) })}
      {CommonListItem.listItem(controller.idCard, '请输入身份证号', '身份证号', { enabled, redDotWidth: 12, showRedDot: false })}
      <PracticeRows form={controller} enabled={enabled} hasOptional />
    </section>
  );
});
