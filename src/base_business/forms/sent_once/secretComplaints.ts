import { complaintOf, type Answer, type Outcome } from '@/core/ask';

/**
 * What to say about the tries to change a password, which can't be looked up. The permission for it counts once: after a try
 * without an answer, a refusal may only mean that it is changed already.
 */
export function secretComplaints(secret: string): (outcome: Outcome<Answer>) => string {
  let hasNoAnswer = false;
  return (outcome) => {
    const mayBeChanged = hasNoAnswer && outcome.kind === 'refused';
    hasNoAnswer ||= outcome.kind === 'failed';
    return mayBeChanged ? `${complaintOf(outcome)}\n上次提交没有收到结果，${secret}可能已经修改` : complaintOf(outcome);
  };
}
