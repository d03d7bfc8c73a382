/*
 * Draws the medical record as saved, submitted or complete. All three share the card of
 * CasePRContent with diagnosis and suggestion, and differ in the button: edit and submit, sign, or
 * view.
 */
import { nav } from '@/core/navigation';
import type { CaseHistoryCompleteModel, CaseHistorySaveModel, CaseHistorySubmitModel } from '../../messages/payloads';
import { IMPushManager } from '../../navigation/IMPushManager';
import { useChat } from '../../page/useChat';
import { CasePRContent } from './CasePRContent';
import { signRecord } from './signRecord';

const suggestionOf = ({ suggest }: { suggest?: string }) => (suggest ? `建议：${suggest}` : '');

/** How the medical record of this consultation stands. */
export class CaseHistoryMessage {
  static readonly caseSave = ({ message }: { message: CaseHistorySaveModel }) => <SavedRecord message={message} />;

  /**
   * The address to sign at comes from the message, so it goes through signRecord, which passes on
   * just server pages and the configured signing hosts.
   */
  static readonly caseSubmit = ({ message }: { message: CaseHistorySubmitModel }) =>
    CasePRContent.systemDocumentEdit(`临床诊断: ${message.diagnose ?? ''}`, suggestionOf(message), '去签名', () => signRecord(message.signUrl));

  static readonly caseComplete = ({ message }: { message: CaseHistoryCompleteModel }) =>
    CasePRContent.systemDocumentEdit(`临床诊断:${message.diagnose ?? ''}`, suggestionOf(message), '查看病历', () => {
      const { caseHistoryId = 0, url: signUrl = '' } = message;
      void nav.push('/pageIllnessHistoryDetailHistory', { caseHistoryId, signUrl });
    });
}

/**
 * Editing needs the order besides the record's id, and the message has no order, so it is read
 * from the room.
 */
function SavedRecord({ message }: { message: CaseHistorySaveModel }) {
  const chat = useChat();
  return CasePRContent.systemDocumentEdit(`临床诊断: ${message.diagnose ?? ''}`, suggestionOf(message), '去提交', () =>
    void IMPushManager.pushIllnessEdit(message.caseHistoryId, chat.order),
  );
}
