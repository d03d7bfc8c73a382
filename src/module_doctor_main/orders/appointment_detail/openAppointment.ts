import type { OrderItemEntity } from '@/api_repository/models';
import { lazyPage, nav } from '@/core/navigation';

interface Props {
  orderItemEntity: OrderItemEntity;
}

const detail = lazyPage(
  async () => (await import('./PageAppointmentDetail')).PageAppointmentDetail,
  (args) => args as Props,
);

/** Shows the appointment as it is given; resolves when the doctor is back, perhaps with a decision made. */
export async function openAppointment(orderItemEntity: OrderItemEntity): Promise<void> {
  await nav.openPage(() => detail({ orderItemEntity }), { name: 'PageAppointmentDetail' }).result;
}
