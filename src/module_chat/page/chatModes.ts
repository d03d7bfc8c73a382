import type { ChatController } from './ChatController';
import { DoctorHelper } from '@/base_business/DoctorHelper';

/** What a chat page offers, by the `showType` that its opener asks for. Any other value is like 0. */
export const chatMode = {
  consultation: 0,
  /** The body alone, inside another page. */
  embedded: 1,
  /** For looking at a prescription's conversation. */
  prescription: 2,
  /** The patients' archive: nothing to do here but read. */
  archive: 3,
  followUp: 4,
  /** A medication request, whose other party is a pharmacist. */
  medicationRequest: 5,
  consulting: 7,
} as const;

const { prescription, archive, followUp, medicationRequest } = chatMode;
const isOneOf = (showType: number, ...modes: number[]) => modes.includes(showType);

/** A booked video appointment whose time hasn't come. */
const isAppointmentAhead = ({ orderStatus }: ChatController) => orderStatus.orderType === 1 && orderStatus.state === 2;
const isRunning = ({ orderStatus }: ChatController) => (orderStatus.state ?? 0) < 4;

export const hasEndButton = (chat: ChatController): boolean =>
  !isOneOf(chat.showType, archive, followUp) && isRunning(chat) && !isAppointmentAhead(chat);

export function hasInput(chat: ChatController): boolean {
  if (isOneOf(chat.showType, prescription, archive)) return false;
  if (chat.showType === followUp) return chat.filter.visitStatus !== 3;
  return isOneOf(chat.order.state, 2, 3) && !isAppointmentAhead(chat);
}

export class WidgetVisibleCheck {
  static isTopHidden(chat: ChatController): boolean {
    if (isOneOf(chat.showType, archive, followUp, medicationRequest)) return true;
    if (chat.showType === prescription && !DoctorHelper.isConDoctor()) return false;
    return !isRunning(chat);
  }
}

export function titleOf({ order, showType }: ChatController): string {
  return showType === medicationRequest ? `${order.pharmacistName ?? ''}药师` : order.patientName;
}
