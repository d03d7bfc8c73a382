/** How a follow-up task stands, by the server's numbers. */
export enum VisitStatus {
  todo = 1,
  doing,
  done,
  cancel,
}

const farOff = 99;

interface Task {
  status?: number;
  /** The days from today to the visit; negative when it is overdue. */
  expectTimeStr?: number;
}

/** The visit is to be made now, or goes on. */
export const isDue = ({ status, expectTimeStr = farOff }: Task): boolean =>
  status === VisitStatus.doing || (status === VisitStatus.todo && expectTimeStr <= 0);

/** Near enough to speak with the patient, or to remind him of it. */
export const isNear = ({ status, expectTimeStr = farOff }: Task): boolean =>
  (status === VisitStatus.todo || status === VisitStatus.doing) && expectTimeStr <= 2;
