import { action, makeObservable, observableRef } from 'mobx';
import { MedicineSuggestContentModel } from '@/api_repository/models';
import type { Json, JsonObject } from '@/core/records';

/** The prescriptions of plans that only wait for the doctor's signature: no list of the server's leads back to them. */
export class PlansToSign {
  prescriptions: MedicineSuggestContentModel[] = [];

  constructor() {
    makeObservable(this, { prescriptions: observableRef, fill: action, add: action, remove: action });
  }

  get content(): object {
    return { prescriptions: this.prescriptions };
  }

  fill({ prescriptions }: JsonObject): void {
    this.prescriptions = (prescriptions as Json[]).map((prescription) => MedicineSuggestContentModel.fromJson(prescription));
  }

  add(prescription: MedicineSuggestContentModel): void {
    this.prescriptions = [...this.prescriptions, prescription];
  }

  remove(prescription: MedicineSuggestContentModel): void {
    this.prescriptions = this.prescriptions.filter(({ id }) => id !== prescription.id);
  }
}
