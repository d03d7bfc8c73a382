/*
 * Draws the plan's form and passes the doctor's taps on. The plan lives in a draft: the two
 * switches are set on it right here, while choosing a patient, a diagnosis or a template runs
 * through `composing`, whose functions open other pages or dialogs and then change the same plan.
 * As an observer the page redraws when the plan changes. The plan can be created from the bottom
 * bar or from the income dialog, and both ways end in `create`.
 */
import { observer } from 'mobx-react-lite';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { sexText } from '@/base_business/care/patients/sexText';
import { RemovableChips } from '@/base_business/care/prescriptions/RemovableChips';
import '@/base_business/care/prescriptions/prescriptions.css';
import { nav } from '@/core/navigation';
import { KeyboardConfig, NvrAppBar, TextArea, WidgetImage } from '@/ui_kit';
import { PayDetailDialog } from '../sheets/PayDetailDialog';
import { PlanBar } from '../sheets/PlanBar';
import { addDiagnosis, choosePatient, pickFromBox, submit } from './composing';
import { IpmIllnessPlanningBloc } from './IpmIllnessPlanningBloc';
import { ManagementServices } from './ManagementServices';
import { planMoney } from './planMoney';
import { TemplateDrugs } from './TemplateDrugs';
import { UnsentPlansCard } from './UnsentPlansCard';
import './builder.css';

/** Puts together a disease-management plan for a patient. */
export const IpmIllnessPlanningPage = observer(function IpmIllnessPlanningPage() {
  // `forget` goes to `submit`, which calls it only once the server has answered with a
  // prescription, so a failed attempt leaves the draft in place. `clear` is for `choosePatient`,
  // and `leave` is what the back button does.
  const { form: plan, leave, forget, clear } = useDraft({ of: 'plan', create: () => new IpmIllnessPlanningBloc() });
  const { patient, diagnoses, systemTemplate, isManaged, isSavedAsTemplate } = plan;
  // Worked out anew on each render, so that the income and the patient's payment on the page come
  // from the same state of the plan.
  const money = planMoney(plan);

  const create = () => submit(plan, forget);
  const showIncome = async () => {
    // Both are needed: dropping a template doesn't reset `isManaged`, so the switch can still be
    // on when the plan has no system template. After a change from a system template to one of the
    // doctor's own, `isManaged` is true and `hasServiceFee` is false.
    const hasServiceFee = !!systemTemplate && isManaged;
    // The dialog gets the money of the render in which the doctor tapped, and a tap outside
    // doesn't close it.
    const isMade = await nav.openDialog<boolean>(() => <PayDetailDialog money={money} hasServiceFee={hasServiceFee} />, {
      closesOnTapOutside: false,
    }).result;
    // Without a result of true nothing is sent, and the plan stays open for changes.
    if (isMade) await create();
  };

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '制定疾病管理计划', onBackClickCallback: leave })}
      <button type="button" className="plan-banner" onClick={() => void nav.push('/pageIpmMoneyServiceSystemPage')}>
        全病程定价服务收入·智能患者疾病管理。
        {WidgetImage.asset('images/common_to_right_yellow.png')}
      </button>
      <main className="prescription-body">
        <UnsentPlansCard />
        <section className="prescription-card">
          <h2 className="plan-heading">
            患者信息
            <button type="button" onClick={() => void choosePatient(plan, clear)}>
              随诊患者
            </button>
          </h2>
          <p>
            就诊人：
            {patient && `${patient.patientName}（${sexText(patient.sex)}｜${patient.age ?? ''}岁）`}
          </p>
        </section>
        <section className="prescription-card">
          <h2 className="plan-heading">
            诊断信息
            <button type="button" onClick={() => void pickFromBox(plan)}>
              使用模板
            </button>
          </h2>
          <RemovableChips chips={diagnoses.entries} textOf={({ diseaseDesc = '' }) => diseaseDesc} onDelete={(key) => plan.removeDiagnosis(key)}>
            <button type="button" className="chip-add" onClick={() => void addDiagnosis(plan)}>
              + 添加诊断
            </button>
          </RemovableChips>
        </section>

        <h2 className="plan-section">治疗手段</h2>
        {plan.hasTemplate && <TemplateDrugs plan={plan} income={money.income} />}
        {systemTemplate && (
          <ManagementServices services={systemTemplate.serve} isOn={isManaged} onSwitch={() => plan.set({ isManaged: !isManaged })} />
        )}
        <section className="prescription-card">
          <h2>补充说明</h2>
          <TextArea controller={plan.note} label="补充说明" hint="请输入用药补充说明，如未列明的药物使用方法，或需额外说明的医嘱。" />
        </section>
        <button
          type="button"
          role="checkbox"
          aria-checked={isSavedAsTemplate}
          className="plan-save"
          onClick={() => plan.set({ isSavedAsTemplate: !isSavedAsTemplate })}
        >
          {WidgetImage.asset(isSavedAsTemplate ? 'images/checkbox_on_icon.png' : 'images/checkbox_off_icon.png')}
          保存为【我的常用处方】
        </button>
        <p className="plan-payment">患者预计支付：{money.patientPayment}  仅供展示，实际以患者支付为准</p>
      </main>
      <div className="plan-bottom">
        <PlanBar income={money.income} onIncome={() => void showIncome()} onCreate={() => void create()} />
      </div>
      {KeyboardConfig.buildDoneForIOSConfig()}
    </div>
  );
});
