/*
 * Offers three ways to help: writing feedback, phoning, and the handbook's topics. The first two
 * rows are drawn at once, while the topics are asked for after the first render and join the page
 * when they arrive.
 */
import { useEffect, useState } from 'react';
import { PrescriptionManagerRepository } from '@/api_repository';
import type { QaMenuListBodyModel } from '@/api_repository/models';
import { HelpKind } from '@/base_business/page_parts/help_topics/HelpKind';
import { HelpPhoneRow, HelpRow } from '@/base_business/page_parts/help_topics/HelpRow';
import { HelpTopics } from '@/base_business/page_parts/help_topics/HelpTopics';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { PageFeedbackSubmit } from '../submission/PageFeedbackSubmit';

/** Where a doctor turns to when the app gives him trouble. He can write or call before the handbook is there. */
export function PageHelpCenter() {
  // Stays undefined until an answer with data is there, and the handbook section is left out that
  // long.
  const [menus, setMenus] = useState<QaMenuListBodyModel>();
  useEffect(() => {
    // Only page 1 is asked for. An absent answer or absent data leaves the state undefined, so the
    // two rows above keep working without the handbook.
    void ask(() => new PrescriptionManagerRepository().qaMenuList(1, HelpKind.handbook)).then((answer) => setMenus(answer?.data));
  }, []);
  return (
    <div className="page help-page">
      {NvrAppBar.titleAppbar('帮助中心')}
      <main className="page-cards">
        <HelpRow icon="images/page_me_question_add_icon.png" label="问题反馈" onTap={() => nav.openPage(() => <PageFeedbackSubmit />)} />
        <HelpPhoneRow icon="images/page_me_call.png" />
        {menus && <HelpTopics title="Nuvarel互联网医院帮助手册" kind={HelpKind.handbook} menus={menus} />}
      </main>
    </div>
  );
}
