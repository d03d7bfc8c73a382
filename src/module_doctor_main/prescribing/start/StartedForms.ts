/*
 * Holds one herbal form and one drug form for each of three other prescription types, so that
 * clearing one leaves the rest as they were. `content` gathers them all into one object and `fill`
 * spreads such an object back over the forms.
 */
import { action, makeObservable, observableRef } from 'mobx';
import { PrescriptionType } from '@/base_business/enumerations';
import { DrugLineForm } from '@/base_business/care/prescriptions/drug_line/DrugLineForm';
import type { JsonObject } from '@/core/records';
import { HerbalForm } from '../herbal/HerbalForm';

const { chinese_medicine: herbal, injection_medicine, western_chinese_medicine, western_medicine } = PrescriptionType;

/** What the doctor has begun on each tab: any of them can become a prescription, and the others wait. */
export class StartedForms {
  herbs = new HerbalForm();
  drugs: ReadonlyMap<PrescriptionType, DrugLineForm> = new Map(
    [western_medicine, western_chinese_medicine, injection_medicine].map((type) => [type, new DrugLineForm()]),
  );

  constructor() {
    // References are what is tracked here, so `clear` assigns a new form or a new map; a `set` on
    // the existing map would go unnoticed.
    makeObservable(this, { herbs: observableRef, drugs: observableRef, clear: action });
  }

  get content(): object {
    const drugs = [...this.drugs].map(([type, form]) => [`drug of type ${type}`, form.content] as const);
    return { herbs: this.herbs.content, ...Object.fromEntries(drugs) };
  }

  fill(content: JsonObject): void {
    this.herbs.fill(content.herbs as JsonObject);
    // The keys have to match those that `content` writes.
    for (const [type, form] of this.drugs) form.fill(content[`drug of type ${type}`] as JsonObject);
  }

  clear(type: PrescriptionType): void {
    if (type === herbal) this.herbs = new HerbalForm();
    else this.drugs = new Map(this.drugs).set(type, new DrugLineForm());
  }
}
