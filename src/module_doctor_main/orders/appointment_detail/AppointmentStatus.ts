/**
 * Turns the numeric state of an order into an appointment's stage; numbers outside the table, such
 * as 6, count as cancelled.
 */
export enum AppointmentStatus {
  todo,
  success,
  doing,
  done,
  cancel,
  reject,
}

const { todo, success, doing, done, cancel, reject } = AppointmentStatus;
const statuses: Record<number, AppointmentStatus> = { 2: success, 3: doing, 4: done, 5: cancel, 9: todo, 10: reject };

export const statusOf = (orderState: number): AppointmentStatus => statuses[orderState] ?? cancel;
