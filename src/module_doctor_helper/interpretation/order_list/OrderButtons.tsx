/*
 * Chooses the buttons on an order card from the order's state. Viewing the report is offered in
 * every state; state 2 adds accepting, and states 3 and 4 add the interpretation and a call to the
 * patient. Accepting and writing an interpretation go back to the list page through callbacks,
 * because the list must be refreshed afterwards, whereas the other buttons act from here.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { showPhone } from '@/base_business/page_parts/help_phone/PhoneDialog';
import { nav } from '@/core/navigation';

interface Props {
  order: OrderItemEntity;
  onAccept: () => void;
  onInterpret: () => void;
}

const isNew = 2;
/**
 * A state outside these two and isNew, such as a cancelled order, leaves just the button for the
 * report.
 */
const inServiceOrDone = [3, 4];

/** What the doctor can do with an order, by how far it is. */
export function OrderButtons({ order, onAccept, onInterpret }: Props) {
  const { id, state, reportId, isUploadReportInt, patientPhone = '' } = order;
  const showInterpretation = () => void nav.push('/pageDetectionReportCommitResult', { orderId: id });
  return (
    <>
      <Button text="查看报告" onTap={() => void nav.push('/pageDetectionReportDetail', { reportId })} />
      {state === isNew && <Button text="接诊" isFilled onTap={onAccept} />}
      {inServiceOrDone.includes(state) && (
        <>
          <Button
            text={isUploadReportInt === 1 ? '已完成报告解读' : '录入报告解读'}
            onTap={isUploadReportInt === 0 ? onInterpret : showInterpretation}
          />
          <Button text="联系患者" isFilled onTap={() => showPhone(patientPhone)} />
        </>
      )}
    </>
  );
}

const Button = ({ text, isFilled = false, onTap }: { text: string; isFilled?: boolean; onTap: () => void }) => (
  <button type="button" className={isFilled ? 'interpretations-button interpretations-button-filled' : 'interpretations-button'} onClick={onTap}>
    {text}
  </button>
);
