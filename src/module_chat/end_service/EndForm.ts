/*
 * Holds the draft answers for ending a service, starting from no response and charged.
 */
import { Form } from '@/base_business/forms/drafts/Form';
import { TextEditingController } from '@/ui_kit';
import { endReason } from './endService';

/** Why a service ends. */
export class EndForm extends Form<EndForm> {
  reason = endReason.noResponse;
  isCharged = true;
  readonly description = new TextEditingController();

  constructor() {
    super();
    // The fields are listed by name, so a renamed one changes here too.
    this.hold(['reason', 'isCharged', 'description']);
  }
}
