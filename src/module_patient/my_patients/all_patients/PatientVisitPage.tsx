import { NvrAppBar } from '@/ui_kit';
import './PatientVisitPage.css';

/** Keeps the place of a patient's follow-up plan. */
export function PatientVisitPage() {
  return (
    <div className="page patient-visit">
      {NvrAppBar.getTitleAppBarNormal({ title: '啦啦啦的随访计划' })}
      <ul>
        {Array.from({ length: 10 }, (_, index) => (
          <li key={index} />
        ))}
      </ul>
    </div>
  );
}
