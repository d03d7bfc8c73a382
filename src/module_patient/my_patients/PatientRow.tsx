/*
 * Draws one patient as a tappable row with name, sex, age and medical history. Given `isChosen`,
 * the row becomes a checkbox.
 */
import type { ReactNode } from 'react';
import type { PatientEntity } from '@/api_repository/models';
import { sexText } from '@/base_business/care/patients/sexText';
import { WidgetImage } from '@/ui_kit';
import './PatientRow.css';

interface Props {
  patient: PatientEntity;
  onTap: () => void;
  /** Where patients are chosen, whether this one is. */
  isChosen?: boolean;
  /** In place of an unknown age. */
  withoutAge?: string;
  /** Beside the arrow, with a tap of its own. */
  action?: ReactNode;
  hasArrow?: boolean;
}

/**
 * `isChosen` has three states: undefined draws no mark and a plain button, while false still draws
 * the empty circle and sets `aria-checked`. `action` stands outside the button, so a tap on it
 * doesn't trigger `onTap`.
 */
export function PatientRow({ patient, onTap, isChosen, withoutAge = '', action, hasArrow = false }: Props) {
  // An age of 0 shows as 0岁; only undefined gives `withoutAge`, and an empty text gets no span.
  const { patientName, sex, age, diseaseHistory } = patient;
  const mark = isChosen ? 'images/common_check_circle.png' : 'images/common_uncheck_circle.png';
  return (
    <div className="patient-row">
      {isChosen !== undefined && WidgetImage.asset(mark)}
      <button type="button" {...(isChosen !== undefined && { role: 'checkbox', 'aria-checked': isChosen })} onClick={onTap}>
        <strong>{patientName}</strong>
        <span>
          {[sexText(sex), age === undefined ? withoutAge : `${age}岁`, `既往病史：${diseaseHistory || '暂无'}`].map(
            (text, index) => text && <span key={index}>{text}</span>,
          )}
        </span>
      </button>
      {action}
      {hasArrow && WidgetImage.asset('images/common_to_right.png')}
    </div>
  );
}
