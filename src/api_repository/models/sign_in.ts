import { int, text } from '@/core/records';
import { answer } from './envelopes';

/** The token that allows setting a new password. */
export class RetrievePasswordModel extends answer(text) {}

/** The id given to a hospital that was missing from the list. */
export class HospitalReportModel extends answer(int) {}

/** The address of the face-check page; none or an empty text when no check is needed. */
export class FactIdentityModel extends answer(text) {}
