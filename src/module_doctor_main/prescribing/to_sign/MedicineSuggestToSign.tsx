/*
 * Shows a finished prescription on paper with a button that leads to signing. For a plan the
 * prescription comes with the arguments and is there on the first render; for an advice order it
 * is requested by id once the page is mounted. `Paper` then lays out head, diagnoses, drugs and
 * remarks, with herbs as one recipe and other drugs as a card each.
 */
import { useEffect, useState } from 'react';
import { prescriptionApi } from '@/api_repository';
import type { MedicineSuggestContentModel, MedicineSuggestModel } from '@/api_repository/models';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents } from '@/base_business/doctor/operation_log/operationEvents';
import { DiagnosisCard } from '@/base_business/care/prescriptions/DiagnosisCard';
import { DrugLineCard } from '@/base_business/care/prescriptions/DrugLineCard';
import { usageWordOf } from '@/base_business/care/prescriptions/drug_line/usages';
import { HerbalRecipe } from '@/base_business/care/prescriptions/HerbalRecipe';
import { ask } from '@/core/ask';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar, WidgetButton } from '@/ui_kit';
import { DoctorCard } from '../paper/DoctorCard';
import { isHerbal } from '../paper/isHerbal';
import { openSigning } from '../paper/openSigning';
import { PaperHead } from '../paper/PaperHead';
import { RpHeading } from '../paper/RpHeading';

/** With a `type` it is the prescription of a new plan, otherwise the id of an advice order. */
export type ToSignArguments = { type: number; entity: MedicineSuggestModel } | { type?: undefined; id: number };

/** A prescription that only waits for the doctor's signature. */
export function MedicineSuggestToSign(args: ToSignArguments) {
  // Compares with undefined rather than testing for truth, so a `type` of 0 is a plan as well.
  const isPlan = args.type !== undefined;
  const [prescription, setPrescription] = useState(isPlan ? args.entity.data : undefined);
  const adviceOrderId = isPlan ? undefined : args.id;
  // Depends on the id alone: a plan has none and returns at once, and an advice order is requested
  // again only when its id changes.
  useEffect(() => {
    if (adviceOrderId === undefined) return;
    // If no answer comes, the prescription stays undefined and the page shows just its title bar.
    void ask(() => prescriptionApi.createAdvOrderToPreOrder(adviceOrderId), { loading: true }).then((answer) => setPrescription(answer?.data));
  }, [adviceOrderId]);

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '开处方' })}
      {prescription && <Paper prescription={prescription} isPlan={isPlan} />}
    </div>
  );
}

interface PaperProps {
  prescription: MedicineSuggestContentModel;
  isPlan: boolean;
}

function Paper({ prescription, isPlan }: PaperProps) {
  const { id, serviceOrderId = 0, createTime = 0, description, diagnosisIcdList = [], list = [] } = prescription;
  const lines = withPositions(list);
  // `||` also passes over an empty `name`, so the diagnosis then falls back to `diseaseDesc`.
  const diagnoses = diagnosisIcdList.map(({ name, diseaseDesc }) => ({ diseaseDesc: name || diseaseDesc }));
  const sign = () => {
    // Only a plan passes its prescription's id as `pId`; an advice order passes 0. The signature
    // event is reported right after the call, so it counts the tap and not a completed signature.
    openSigning(prescription, { needPop: true, isPlan, pId: isPlan ? id : 0 });
    MobClickAgentHelper.onEvent(serviceOrderId, id, operationEvents.prescriptionPaper.signature);
  };
  return (
    <main className="prescription-body">
      <PaperHead
        hospital="Nuvarel·互联网医院"
        title="处方笺"
        prescription={prescription}
        date={TimeUtil.getNowTimeFormat3(createTime)}
      />
      <DiagnosisCard diagnoses={withPositions(diagnoses)} />
      <RpHeading isHerbal={isHerbal(prescription)} />
      {isHerbal(prescription) && list.length > 0 && <HerbalRecipe herbs={lines} />}
      {!isHerbal(prescription) &&
        lines.map(({ key, value }) => (
          <DrugLineCard key={key} line={value} usageWord={usageWordOf(value)} />
        ))}
      {description && (
        <section className="prescription-card">
          <h2>补充说明</h2>
          <p className="paper-remarks">{description}</p>
        </section>
      )}
      <DoctorCard />
      <div className="prescription-submit">{WidgetButton.getBtnOldNormal(sign, '处方签名')}</div>
    </main>
  );
}

/**
 * Numbers the values from 0, so `[a, b]` gets the keys 0 and 1. Positions keep the keys unique
 * even when a drug occurs twice, and they are stable because nothing on this page reorders the
 * list.
 */
const withPositions = <T,>(values: T[]) => values.map((value, key) => ({ key, value }));
