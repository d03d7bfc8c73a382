/*
 * Fetches a patient's recent measurements and publishes them to observing components through one
 * field.
 */
import { patientApi } from '@/api_repository';
import type { PatientRecentHealthModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { makeObservable, observableRef, runInAction } from 'mobx';

/** The latest measurement of each kind. */
export class PatientRecentHealthController {
  healthModel: PatientRecentHealthModel | undefined;

  constructor() {
    // Tracks only the replacement of the whole answer; changing something inside it would redraw
    // nothing.
    makeObservable(this, { healthModel: observableRef });
  }

  async getHealthMonitor(patientId: number): Promise<void> {
    const answer = await ask(() => patientApi.getHealthMonitor(patientId));
    // Without an answer the former one stays. The action is needed because the code after an await
    // runs outside any earlier one.
    if (answer) runInAction(() => (this.healthModel = answer));
  }
}
