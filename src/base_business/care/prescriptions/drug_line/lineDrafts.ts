import type { MedicineSearchItemModel } from '@/api_repository/models';
import { draftsFrom, forgetDraft } from '../../../forms/drafts/Draft';

type Line = MedicineSearchItemModel;

const draftsOfDrug = (draftOf: string, { drugId }: Line) => `${draftOf}/drug ${drugId} line `;

/** Names what is half-changed in one of these lines. Only lines of the same drug are told apart by their places. */
export const draftOfLine = (draftOf: string, line: Line, lines: readonly Line[]): string =>
  draftsOfDrug(draftOf, line) + lines.filter(({ drugId }) => drugId === line.drugId).indexOf(line);

/** For a line that goes: the next one of its drug moves up to its place. */
export const forgetLine = (draftOf: string, line: Line): void => draftsFrom(draftsOfDrug(draftOf, line)).forEach(forgetDraft);
