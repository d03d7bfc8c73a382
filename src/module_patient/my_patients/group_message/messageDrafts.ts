import { draftsFrom, forgetDraft } from '@/base_business/forms/drafts/Draft';

const start = 'group message to ';

/** Names the message to these patients, in whatever order they were chosen. */
export const messageTo = (patientIds: readonly string[]): string => start + [...patientIds].sort().join();

/** Whom the doctor was writing to when he was interrupted. He would hardly find the same choice of patients again. */
export const unsentTo = (): string[] | undefined => draftsFrom(start).at(-1)?.slice(start.length).split(',');

export const forgetMessageTo = (patientIds: readonly string[]): void => forgetDraft(messageTo(patientIds));
