import { NvrAppBar } from '@/ui_kit';
import './advice.css';

/** What one doctor thinks of the patient, in full. */
export function MeetingAdvice({ text }: { text: string }) {
  return (
    <div className="page meeting-advice">
      {NvrAppBar.getTitleAppBarNormal({ title: '会诊意见' })}
      <main>
        <p className="meeting-advice-text">{text}</p>
      </main>
    </div>
  );
}
