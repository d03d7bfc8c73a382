/*
 * Lists the prescriptions that `toSign` holds, one swipe row for each, and draws nothing when
 * there are none. It keeps no copy of the list, so additions and removals have to go through the
 * form.
 */
import { observer } from 'mobx-react-lite';
import { askFirst, SwipeRow, SwipeRows } from '@/ui_kit';
import { openToSign } from './composing';
import type { PlansToSign } from './PlansToSign';
import './builder.css';

/** The way back to plans that the doctor has left before their signature. */
export const PlansToSignCard = observer(function PlansToSignCard({ toSign }: { toSign: PlansToSign }) {
  if (!toSign.prescriptions.length) return null;
  return (
    <SwipeRows className="plans-to-sign">
      {toSign.prescriptions.map((prescription) => {
        // The removal is the question's callback; it filters by id, not by object.
        const remove = () => askFirst('不再签名这张处方？', () => toSign.remove(prescription));
        return (
          <SwipeRow key={prescription.id} actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: remove }]}>
            <button type="button" onClick={() => openToSign(toSign, prescription)}>
              <span>{prescription.patientName}的处方待签名</span>
              <strong>去签名</strong>
            </button>
          </SwipeRow>
        );
      })}
    </SwipeRows>
  );
});
