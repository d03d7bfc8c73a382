/*
 * Lays out a title bar, an empty main area and a footer text.
 */
import { NvrAppBar } from '@/ui_kit';
import './advice.css';

export function MeetingSuggestBook() {
  return (
    <div className="page meeting-advice">
      {NvrAppBar.getTitleAppBarNormal({ title: '查看诊疗意见书' })}
      <main />
      <footer>下载诊疗意见书</footer>
    </div>
  );
}
