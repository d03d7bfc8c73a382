/*
 * Lets the doctor choose a reason, add a text and confirm the end of an order's service. The
 * answers live in a draft form named after the order. Confirming checks them, sends them through
 * `endService` and calls `finish` only once that reports success; cancelling closes the route and
 * leaves `finish` uncalled.
 */
import { observer } from 'mobx-react-lite';
import type { OrderItemEntity } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CommonRadio, TextArea } from '@/ui_kit';
import './end-service.css';
import { EndForm } from './EndForm';
import { endReason, endService } from './endService';
import { SwitchPayStatus } from './SwitchPayStatus';

const labels = [
  { value: endReason.noResponse, label: '患者未回应' },
  { value: endReason.completed, label: '已完成在线咨询' },
  { value: endReason.other, label: '其他原因' },
];

interface Props {
  order: OrderItemEntity;
}

/** Asks why the service ends, and for a reason of the doctor's own whether the patient pays. */
export const EndServiceDialog = observer(function EndServiceDialog({ order }: Props) {
  const route = useRoute();
  const { form, finish } = useDraft({ of: `the end of order ${order.id}`, create: () => new EndForm(), isKeptSilently: true });
  const { reason, isCharged, description } = form;
  const isOther = reason === endReason.other;

  const confirm = async () => {
    // Only the doctor's own reason must come with a text. For the other two, whatever stands in
    // the field is sent along, even when it is empty.
    if (isOther && !description.text) {
      overlay.showToast('请填写原因');
      return;
    }
    // The switch counts only with the third reason. Reason 9 with `isCharged` false gives a
    // refund; if the doctor then goes back to reason 8, `isCharged` is still false but
    // `isRefunded` is sent as false.
    if (!(await endService(order, { reason, description: description.text, isRefunded: isOther && !isCharged }))) return;
    overlay.showToast('已经结束服务');
    finish();
  };

  return (
    <section className="end-service">
      <h2>结束咨询</h2>
      <div role="radiogroup" aria-label="结束原因">
        {labels.map(({ value, label }) => (
          <div key={value} className="end-service-reason">
            <CommonRadio value={value} groupValue={reason} label={label} onChanged={(chosen) => form.set({ reason: chosen })} />
            {value === endReason.other && isOther && <SwitchPayStatus isCharged={isCharged} onTap={() => form.set({ isCharged: !isCharged })} />}
          </div>
        ))}
      </div>
      <div className="end-service-text">
        <TextArea controller={description} hint="请输入原因" maxLength={100} />
      </div>
      <div className="end-service-buttons">
        <button type="button" onClick={() => route.close()}>
          取消
        </button>
        <button type="button" onClick={() => void confirm()}>
          确认
        </button>
      </div>
    </section>
  );
});
