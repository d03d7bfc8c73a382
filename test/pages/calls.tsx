import { OrderItemEntity } from '../../src/api_repository/models';
import { nav } from '../../src/core/navigation';
import { parseJson } from '../../src/core/records';
import { CallDialog } from '../../src/module_chat/calls/CallDialog';

/** As the input bar of a chat does it. */
export function chooseCall(orderText: string): void {
  const order = OrderItemEntity.fromJson(parseJson(orderText));
  nav.openDialog(() => <CallDialog order={order} />);
}
