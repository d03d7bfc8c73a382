/*
 * Turns a prescription into the rows of a letterhead: its number and way of payment, the patient,
 * and the date if there is one.
 */
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { LetterHead, type Entry } from '@/base_business/care/papers/LetterHead';
import { patientRow } from '@/base_business/care/papers/patientRow';

interface Props {
  hospital: string;
  title: string;
  prescription: MedicineSuggestContentModel;
  /** When it was written, where the paper says so. */
  date?: string;
}

/** The head of a prescription's paper. */
export function PaperHead({ hospital, title, prescription, date }: Props) {
  const { orderNo, patientName, patientSex, patientAge } = prescription;
  // Each inner array is one row of label and value pairs. An undefined or empty date spreads an
  // empty array, so its row is left out.
  const rows: Entry[][] = [
    [['编号', orderNo], ['费别', '自费']],
    patientRow(patientName, patientSex, patientAge),
    ...(date ? [[['开方日期', date]] as Entry[]] : []),
  ];
  return <LetterHead hospital={hospital} title={title} rows={rows} />;
}
