/*
 * Loads the mall orders of one status page by page and confirms that an order has arrived.
 * Confirming hands moveOn two functions: one that sends the request, and one that looks up whether
 * the order already counts as received.
 */
import { TaskManagerRepository } from '@/api_repository';
import type { TaskOrderListBodyModel } from '@/api_repository/models';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { RecordList } from '@/core/list';

const confirmationMs = 500;
const received = 30;

/** The doctor's mall orders that are equally far: 10 to be sent, 20 sent, 30 received. */
export class TaskOrderListBloc extends RecordList<TaskOrderListBodyModel> {
  readonly #repository = new TaskManagerRepository();

  constructor(status: number) {
    super((page) => new TaskManagerRepository().getOrderList(status, page));
  }

  async receive(orderId: number): Promise<void> {
    const confirm = async () => {
      await new Promise((resolve) => setTimeout(resolve, confirmationMs));
      return this.#repository.getGoodReceive(orderId);
    };
    // Searches the received orders on the server, whatever status this list shows, so the result
    // doesn't depend on what is loaded here.
    const isReceived = async () => {
      const orders = await everyRecord((page) => this.#repository.getOrderList(received, page));
      return orders.some(({ id }) => id === orderId);
    };
    await moveOn(confirm, isReceived);
  }
}
