/*
 * Shows one category's templates and turns the chosen one into a prescription for the
 * consultation. `startPrescription` gets the template's text, so that a repeated attempt can
 * recognise a prescription already made from the same content, and the page closes with the
 * result.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { CommonRpBodyItemModel } from '@/api_repository/models';
import { useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { writtenText } from '../editor/writtenText';
import { startPrescription } from '../start/startPrescription';
import { MyRpHomeTabPage } from './MyRpHomeTabPage';

export interface TemplateBoxArguments {
  patientAccountId: number;
  patientId: number;
  serviceOrderId: number;
  cateCode: string;
}

/** The doctor's templates for a consultation. Closes with the prescription that he made from one, for its opener to go on with. */
export function PageMyRpBox({ cateCode, patientAccountId, patientId, serviceOrderId }: TemplateBoxArguments) {
  const route = useRoute<unknown>();
  const use = async ({ id: templateId = 0, diseaseRespList, drugTemplateRespList }: CommonRpBodyItemModel) => {
    const started = await startPrescription({
      serviceOrderId,
      text: writtenText(diseaseRespList, drugTemplateRespList),
      create: () => new PrescriptionManagerRepository().createTemplatePrescriptionOrder({ patientAccountId, patientId, serviceOrderId, templateId }),
    });
    // Without a start the page stays open for another choice. A start that has no prescription
    // data closes with an empty string, which still differs from closing with nothing.
    if (started) route.close(started.prescription ?? '');
  };
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '药箱管理' })}
      <MyRpHomeTabPage categoryCode={cateCode} onUse={(template) => void use(template)} />
    </div>
  );
}
