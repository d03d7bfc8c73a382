/*
 * Draws the patient's name, sex and age for the list cards and the detail pages; the surrounding
 * element handles the tap. Without a hint the arrow is left out too.
 */
import type { RecentListBean } from '@/api_repository/models';
import { sexText } from '@/base_business/care/patients/sexText';
import { WidgetImage } from '@/ui_kit';
import './task-list.css';

/**
 * Handed to sexText when the task names no sex.
 */
const otherSex = 4;

/** Whom a follow-up task is about, and what a tap brings. */
export function VisitPatient({ task, hint }: { task: RecentListBean; hint?: string }) {
  const { patientName, patientSex = otherSex, patientAge = 0 } = task;
  return (
    <span className="visit-patient">
      <strong>{patientName}</strong>
      <span className="visit-patient-facts">{`${sexText(patientSex)}  ${patientAge}岁`}</span>
      <span className="visit-row-hint">{hint}</span>
      {hint && WidgetImage.asset('images/common_to_right.png')}
    </span>
  );
}
