import { OrderItemEntity, type RecentListBean } from '@/api_repository/models';
import { nav } from '@/core/navigation';

interface VisitChatOptions {
  /** The doctor's first words, which the chat sends by itself. */
  firstWords?: string;
  /** The visit is over: its conversation is only read. */
  isOver?: boolean;
}

const followUp = 4;
const over = 3;

/** Opens the conversation of a follow-up; resolves when the doctor is back. */
export async function openVisitChat(task: RecentListBean, { firstWords, isOver = false }: VisitChatOptions = {}): Promise<void> {
  await nav.push('/page_chat', {
    orderItemEntity: chatOrderOf(task),
    showType: followUp,
    taskId: task.id ?? 0,
    ...(firstWords !== undefined && { firstVisit: 1, imDesc: firstWords }),
    ...(isOver && { visitStatus: over }),
  });
}

/** A follow-up has no order; the chat needs one to know the room and the patient. */
const chatOrderOf = ({ patientId = 0, patientName = '', patientSex, patientAge, roomId = 0 }: RecentListBean) =>
  new OrderItemEntity({ id: 0, patientId, patientName, patientSex, patientAge, roomId, state: 0, createTime: 0 });
