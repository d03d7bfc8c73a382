import { MedicineSuggestContentModel } from '@/api_repository/models';
import { Form } from '@/base_business/forms/drafts/Form';

/** The prescriptions of plans that only wait for the doctor's signature: no list of the server's leads back to them. */
export class PlansToSign extends Form<PlansToSign> {
  prescriptions: MedicineSuggestContentModel[] = [];

  constructor() {
    super();
    this.hold([], { prescriptions: MedicineSuggestContentModel });
  }

  add(prescription: MedicineSuggestContentModel): void {
    this.set({ prescriptions: [...this.prescriptions, prescription] });
  }

  remove(prescription: MedicineSuggestContentModel): void {
    this.set({ prescriptions: this.prescriptions.filter(({ id }) => id !== prescription.id) });
  }
}
