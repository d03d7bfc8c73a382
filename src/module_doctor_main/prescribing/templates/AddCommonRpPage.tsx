/*
 * Edits a template's diagnoses and drugs in a `RecipeForm` that `useDraft` supplies, for a new
 * template or an existing one. Herbs are changed on a page of their own that hands back the whole
 * list, while other drugs are edited in place by `DrugLines`. Saving checks the form, sends it and
 * calls `finish` only after a truthy result.
 */
import { observer } from 'mobx-react-lite';
import { PrescriptionManagerRepository } from '@/api_repository';
import type { CommonRpBodyItemModel, MedicineSearchItemModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { AddDrugButton } from '@/base_business/care/prescriptions/AddDrugButton';
import { DiagnosisCard } from '@/base_business/care/prescriptions/DiagnosisCard';
import { pickDiagnosis } from '@/base_business/care/prescriptions/diagnoses';
import { HerbalRecipe } from '@/base_business/care/prescriptions/HerbalRecipe';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { NvrAppBar, ToastUtil, WidgetButton } from '@/ui_kit';
import { DrugLines } from '../editor/DrugLines';
import { RecipeForm } from '../editor/RecipeForm';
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
  // Names the draft: template 7 gives `template 7`, a new one in category 002 gives `template of
  // category 002`. New templates of one category therefore share a name, while each existing one
  // has its own.
  const draftOf = `template ${template?.id ?? `of category ${cateCode}`}`;
  const { form, leave, finish } = useDraft({
    of: draftOf,
    create: () => new RecipeForm(template?.diseaseRespList, template?.drugTemplateRespList),
  });
  const { diagnoses, lines } = form;
  const isHerbal = cateCode === '002';

  const addDiagnosis = async () => {
    const diagnosis = await pickDiagnosis();
    if (diagnosis) diagnoses.add(diagnosis);
  };
  const editHerbs = async () => {
    const args = { prescriptionType: wholeNumber(cateCode), medicineDataList: lines.values, draftOf };
    const herbs = await nav.push<MedicineSearchItemModel[]>('/page_medicine_chinese_add', args);
    // Coming back without a list keeps the present lines; an empty list is truthy and so clears
    // them.
    if (herbs) lines.reset(herbs);
  };
  const send = () => {
    // Taken once per send, so that adding and amending write the same diagnoses and lines.
    const content = [diagnoses.values, lines.values, cateCode] as const;
    const change = (id = 0) => repository.prescriptionTemplateEdit(id, ...content);
    // A change carries the template's id and needs no search for an earlier copy. Only a new
    // template, which has no id yet, goes through `sendOnce`.
    if (template) return ask(() => change(template.id), { loading: true });
    return sendOnce({
      name: draftOf,
      content: { text: writtenText(diagnoses.values, lines.values), title: diagnoses.values.map(({ diseaseDesc }) => diseaseDesc).join('、') },
      send: () => repository.prescriptionTemplateAdd(...content),
      // Compares with the text that `sendOnce` passes in, which needn't be what the form says now.
      find: ({ text }) => templatesThatSay(text, cateCode),
      title: (former) => former.title,
      amend: change,
    });
  };
  const save = async () => {
    if (diagnoses.length === 0) return ToastUtil.show('请添加诊断');
    if (lines.length === 0) return ToastUtil.show('请添加药品');
    // Without a truthy result the method ends here, before the success message and `finish`, so
    // the doctor can try again.
    if (!(await send())) return;
    ToastUtil.show('保存成功');
    finish();
  };

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加常用处方', onBackClickCallback: leave })}
      <main className="prescription-body">
        <DiagnosisCard diagnoses={diagnoses.entries} onAdd={() => void addDiagnosis()} onDelete={(key) => diagnoses.remove(key)} />
        <RpHeading isHerbal={isHerbal} firstHerb={lines.values[0]} />
        {isHerbal && lines.length > 0 && <HerbalRecipe herbs={lines.entries} />}
        {isHerbal ? <AddDrugButton onTap={() => void editHerbs()} /> : <DrugLines lines={lines} draftOf={draftOf} categoryCode={cateCode} isTemplate />}
        <div className="prescription-submit">{WidgetButton.getBtnOldNormal(() => void save(), '保存')}</div>
      </main>
    </div>
  );
});

/**
 * Finds the ids of the templates in a category whose diagnoses and drugs read exactly like the
 * text. It gathers the records of the whole list before it filters, since a match may stand on a
 * later page; several matches give several ids.
 */
async function templatesThatSay(text: string, cateCode: string): Promise<number[]> {
  const templates = await everyRecord((page) => repository.prescriptionTemplateList(page, cateCode));
  return templates.filter((one) => writtenText(one.diseaseRespList, one.drugTemplateRespList) === text).map(({ id = 0 }) => id);
}
