import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { profileDraft, resubmissionDraft } from '@/base_business/certification/certificationDraft';
import { useUnsavedChanges } from '@/base_business/drafts/useUnsavedChanges';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { homePageBus, HomePageRefreshEvent } from '@/base_business/refresh/buses';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { DoctorController } from '../DoctorController';
import '@/base_business/certification/form-card.css';
import '../profile.css';
import { DoctorBaseInfo } from './DoctorBaseInfo';
import { DoctorWorkInfo } from './DoctorWorkInfo';

interface Props {
  /** The doctor corrects a certification that was rejected; otherwise who he is can't be changed. */
  isResubmission: boolean;
}

/** The profile of a doctor who treats online. */
export const PageMyInfoSetting = observer(function PageMyInfoSetting({ isResubmission }: Props) {
  const route = useRoute();
  const controller = useOwned(
    () =>
      new DoctorController({
        draft: isResubmission ? resubmissionDraft() : profileDraft(),
        startsFromProfile: true,
        staysOpenInReview: true,
      }),
  );
  const leave = useUnsavedChanges(() => controller.isChanged, () => controller.draft.clear());
  const { stage } = controller;

  useEffect(() => void controller.open(), [controller]);

  const save = async () => {
    if (!(await controller.submitDoctorInfo(isResubmission))) return;
    void homePageBus.add(new HomePageRefreshEvent());
    route.close();
  };

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('基本信息', {
        leftCallback: leave,
        ...(stage === 'open' && { rightTitle: '保存', rightCallback: () => void save() }),
      })}
      {stage === 'failed' && <PageCommonRetry onRetry={() => void controller.open()} />}
      {stage === 'open' && (
        <TabPages
          tabs={[
            { label: '个人信息', page: <DoctorBaseInfo controller={controller} isResubmission={isResubmission} /> },
            { label: '职业信息', page: <DoctorWorkInfo controller={controller} /> },
          ]}
        />
      )}
    </div>
  );
});
