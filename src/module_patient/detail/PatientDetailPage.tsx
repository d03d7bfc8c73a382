/*
 * Puts together the page of one patient: base information, labels, five tabs and, for a doctor
 * with full access, a strip leading to the follow-up tasks. A PatientDetailCubit made for the page
 * loads the visit count and the patient's document, and the page redraws as each arrives. The
 * labels to choose from live apart in ConfigGlobal, where the cubit puts them. Adding a label
 * reads the document again; unbinding closes the page with a result for whoever opened it.
 */
import { useEffect } from 'react';
import type { PatientEntity } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { PatientPageRefreshEvent, patientPageBus } from '@/base_business/page_parts/refresh/buses';
import { useBlocState, useOwned } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { askFirst } from '@/ui_kit/dialogs/askFirst';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { PatientTabHealthArchives } from './archives/PatientTabHealthArchives';
import { PagePatientHealthExamine } from './health/PagePatientHealthExamine';
import { PatientBaseInfo } from './PatientBaseInfo';
import { PatientDetailCubit } from './PatientDetailCubit';
import { PatientLabels } from './PatientLabels';
import { PagePatientExamineServiceList } from './reports/PagePatientExamineServiceList';
import { PatientTabServiceArchives } from './services/PatientTabServiceArchives';
import { PatientTabTestArchives } from './tests/PatientTabTestArchives';
import './patient-detail.css';

interface Props {
  patientEntity: PatientEntity;
  /** 0: everything; 1: only to be read, for those who consult about the patient. */
  type: number;
}

const full = 0;
const readOnly = 1;

/** What the page closes with when the doctor has let the patient go. */
const isUnbound = 1;

/**
 * Gives a tab its two pictures: "base" becomes patient_tab_icon_base_select.png and
 * patient_tab_icon_base_unselect.png, so a new tab needs both files under such names.
 */
const picturesOf = (name: string) => ({
  selected: `images/patient_tab_icon_${name}_select.png`,
  unselected: `images/patient_tab_icon_${name}_unselect.png`,
});

export function PatientDetailPage({ patientEntity: patient, type }: Props) {
  const page = useRoute();
  const cubit = useOwned(() => new PatientDetailCubit(patient));
  const { visitCount, document } = useBlocState(cubit);
  useEffect(() => void cubit.load(), [cubit]);

  const { patientId = 0 } = patient;
  // A count that hasn't arrived is taken as 0, so the strip shows up only after the answer; a
  // reader of type 1 doesn't get it even with open tasks.
  const hasVisits = type === full && (visitCount?.data ?? 0) > 0;

  // Fetches the labels if there are none yet, then lets the doctor pick one, which the cubit adds
  // to the patient.
  const chooseLabel = async () => {
    // They may not have come with the page.
    if (ConfigGlobal.patientLabels.length === 0) await overlay.during(cubit.queryAllLabels());
    // The doctor may have left during the wait, and the dialog would then open over some other
    // page.
    if (!page.isOpen) return;
    // Held in a constant because a later load replaces the array in ConfigGlobal. The chosen index
    // counts into this list, so the dialog's entries must stand in the same order.
    const labels = ConfigGlobal.patientLabels;
    WidgetDialog.genBottomSelectDialog(DoctorHelper.getPatientAllLabels(), { indexCallback: (index) => void cubit.addLabel(labels[index]?.id ?? 0) });
  };
  const unbind = async () => {
    // Closes only once the cubit confirms that the patient is gone; otherwise the page stays open
    // and the patient list is told to refresh.
    if (await cubit.unbindPatient()) page.close(isUnbound);
    // Only the answer may have been lost: the list then shows that he is gone.
    else void patientPageBus.add(new PatientPageRefreshEvent());
  };
  // Nothing is sent until the doctor confirms the question.
  const askToUnbind = () => askFirst('请确认您的操作！', () => void unbind());

  return (
    <div className="page patient-detail">
      {NvrAppBar.getTitleAppBarNormal({ title: `${patient.patientName}的健康档案` })}
      <main className="patient-detail-column" data-above-strip={hasVisits}>
        <PatientBaseInfo patient={patient} onUnbind={type === readOnly ? undefined : askToUnbind} />
        <PatientLabels names={document?.data?.labelList ?? []} onAdd={() => void chooseLabel()} />
        <TabPages
          keepsAlive={false}
          tabs={[
            {
              label: '基础数据',
              pictures: picturesOf('base'),
              page: <PatientTabHealthArchives arguments={{ patientId, showType: 0, patientEntity: patient }} />,
            },
            { label: '健康检测', pictures: picturesOf('health'), page: <PagePatientHealthExamine patientId={patientId} /> },
            { label: '检测报告', pictures: picturesOf('report'), page: <PagePatientExamineServiceList patient={patient} /> },
            { label: '服务记录', pictures: picturesOf('service'), page: <PatientTabServiceArchives patient={patient} />, keepsAlive: true },
            { label: '心理测评', pictures: picturesOf('test'), page: <PatientTabTestArchives patient={patient} />, keepsAlive: true },
          ]}
        />
      </main>
      {hasVisits && (
        <footer className="patient-detail-strip">
          {WidgetButton.bottomButton(() => void nav.push('/page_visit_home', patientId), '查看随访任务')}
        </footer>
      )}
    </div>
  );
}
