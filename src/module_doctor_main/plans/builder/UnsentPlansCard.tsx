/*
 * Lists the plans in the shared `unsentPlans`, which `submit` adds to, and draws nothing when
 * there are none. That list gives a row only its id; each row asks the server for the prescription
 * and words its next step by the status. A tap leads to `openPlan`, which chooses the page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { prescriptionApi } from '@/api_repository';
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { unsentPlans } from '@/base_business/care/prescriptions/unsentPlans';
import { rejectedPrescription, signedPrescription } from '@/base_business/enumerations';
import { outcomeOf } from '@/core/ask';
import { askThenOpen } from '@/core/askThenOpen';
import { nav, useRoute } from '@/core/navigation';
import { askFirst, SwipeRow, SwipeRows } from '@/ui_kit';
import { openPlan } from './composing';
import './builder.css';

/** The way back to plans that the doctor has left before they went to their patients. */
export const UnsentPlansCard = observer(function UnsentPlansCard() {
  const { all } = unsentPlans;
  if (!all.length) return null;
  return (
    <SwipeRows className="unsent-plans">
      {all.map(({ id }) => (
        <UnsentPlanRow key={String(id)} id={id} />
      ))}
    </SwipeRows>
  );
});

const UnsentPlanRow = observer(function UnsentPlanRow({ id }: { id: number }) {
  const route = useRoute();
  // One of the effect's dependencies: when the doctor comes back to this page it turns true again,
  // and the row asks for the status anew, say after a signature.
  const isInSight = nav.topPage === route;
  const [prescription, setPrescription] = useState<MedicineSuggestContentModel>();
  // The signing service may know of a signature whose word never reached the app.
  useEffect(() => {
    if (!isInSight) return;
    void outcomeOf(() => prescriptionApi.getPrescriptionOrder(id)).then((outcome) => {
      // A failed request leaves the row as it was: with the last known status, or with the neutral
      // text if there was none.
      if (outcome.kind === 'ok') setPrescription(outcome.answer.data);
    });
  }, [id, isInSight]);
  const [text, action] = nextStep(prescription);
  // Fetches the prescription again, as the one in the row's state may be out of date by the time
  // of the tap.
  const open = () => askThenOpen(() => prescriptionApi.getPrescriptionOrder(id), openPlan, { loading: true });
  const remove = () => askFirst('不再发送这张处方？', () => unsentPlans.remove(id));
  return (
    <SwipeRow actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: remove }]}>
      <button type="button" onClick={() => void open()}>
        <span>{text}</span>
        <strong>{action}</strong>
      </button>
    </SwipeRow>
  );
});

function nextStep(prescription: MedicineSuggestContentModel | undefined): [text: string, action: string] {
  if (!prescription) return ['未发送的处方', '查看'];
  const { patientName = '', status = 0 } = prescription;
  // Rejection is looked at first. A status that is neither rejected nor among the signed ones
  // counts as waiting for the signature.
  if (status === rejectedPrescription) return [`${patientName}的处方被驳回`, '去修改'];
  return signedPrescription.includes(status) ? [`${patientName}的处方待发送`, '去发送'] : [`${patientName}的处方待签名`, '去签名'];
}
