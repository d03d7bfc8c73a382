import type { PatientTestItemModel } from '@/api_repository/models';

/** The other questionnaire is about depression. */
export const isAnxietyTest = (test: PatientTestItemModel | undefined): boolean => test?.questionnaireId === 1;
