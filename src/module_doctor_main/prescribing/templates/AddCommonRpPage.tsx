import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { PrescriptionManagerRepository } from '@/api_repository';
import type { CommonRpBodyItemModel, MedicineSearchItemModel } from '@/api_repository/models';
import { useResumable } from '@/base_business/drafts/useResumable';
import { useUnsavedChanges } from '@/base_business/drafts/useUnsavedChanges';
import { AddDrugButton } from '@/base_business/prescriptions/AddDrugButton';
import { DiagnosisCard } from '@/base_business/prescriptions/DiagnosisCard';
import { pickDiagnosis } from '@/base_business/prescriptions/diagnoses';
import { HerbalRecipe } from '@/base_business/prescriptions/HerbalRecipe';
import { ask } from '@/core/ask';
import { KeyedList } from '@/core/list';
import { nav, useRoute } from '@/core/navigation';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { NvrAppBar, ToastUtil, WidgetButton } from '@/ui_kit';
import { DrugLines } from '../editor/DrugLines';
import { writtenText } from '../editor/writtenText';
import { RpHeading } from '../paper/RpHeading';

export interface TemplateArguments {
  /** The template to change; none for a new one. */
  argsRpData?: CommonRpBodyItemModel;
  cateCode: string;
}

const repository = new PrescriptionManagerRepository();

/** Writes down what the doctor often prescribes. */
export const AddCommonRpPage = observer(function AddCommonRpPage({ argsRpData: template, cateCode }: TemplateArguments) {
  const route = useRoute();
  const version = `template ${cateCode} ${template?.id} ${writtenText(template?.diseaseRespList, template?.drugTemplateRespList)}`;
  const { diagnoses, lines } = useResumable(version, () => ({
    diagnoses: new KeyedList(template?.diseaseRespList),
    lines: new KeyedList(template?.drugTemplateRespList),
  }));
  const leave = useUnsavedChanges(() => diagnoses.isChanged || lines.isChanged);
  // As a new template: the answer may have got lost, and the template be there.
  const sent = useRef<string>(undefined);
  const isHerbal = cateCode === '002';

  const addDiagnosis = async () => {
    const diagnosis = await pickDiagnosis();
    if (diagnosis) diagnoses.add(diagnosis);
  };
  const editHerbs = async () => {
    const args = { prescriptionType: wholeNumber(cateCode), medicineDataList: lines.values, draftOf: version };
    const herbs = await nav.push<MedicineSearchItemModel[]>('/page_medicine_chinese_add', args);
    if (herbs) lines.reset(herbs);
  };
  const send = async () => {
    const content = [diagnoses.values, lines.values, cateCode] as const;
    if (template) return repository.prescriptionTemplateEdit(template.id ?? 0, ...content);
    const text = writtenText(diagnoses.values, lines.values);
    if (text === sent.current) {
      const newest = await repository.prescriptionTemplateList(1, cateCode);
      if (newest.data?.data?.some((one) => writtenText(one.diseaseRespList, one.drugTemplateRespList) === text)) return newest;
    }
    sent.current = text;
    return repository.prescriptionTemplateAdd(...content);
  };
  const save = async () => {
    if (diagnoses.length === 0) return ToastUtil.show('请添加诊断');
    if (lines.length === 0) return ToastUtil.show('请添加药品');
    if (!(await ask(send, { loading: true }))) return;
    ToastUtil.show('保存成功');
    route.close();
  };

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加常用处方', onBackClickCallback: leave })}
      <main className="prescription-body">
        <DiagnosisCard diagnoses={diagnoses.entries} onAdd={() => void addDiagnosis()} onDelete={(key) => diagnoses.remove(key)} />
        <RpHeading isHerbal={isHerbal} firstHerb={lines.values[0]} />
        {isHerbal && lines.length > 0 && <HerbalRecipe herbs={lines.entries} />}
        {isHerbal ? <AddDrugButton onTap={() => void editHerbs()} /> : <DrugLines lines={lines} categoryCode={cateCode} isTemplate />}
        <div className="prescription-submit">{WidgetButton.getBtnOldNormal(() => void save(), '保存')}</div>
      </main>
    </div>
  );
});
