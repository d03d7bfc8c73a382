/*
 * Shows the questions and answers of one help topic. DetailPage gets the menu id together with the
 * loader that uses it, and the function inside it turns the loaded list into one HelpAnswer per
 * question. Replies are HTML, so they go through SafeHtml and not in as text. An absent or empty
 * list ends in the empty page.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { HelpAnswer } from '@/base_business/page_parts/help_topics/HelpAnswer';
import { helpTitle } from '@/base_business/page_parts/help_topics/HelpKind';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';

/** What doctors ask about a topic, with the answers. */
export function HelpCenterDetailPage({ type = 0, menuId = 0 }: { type?: number; menuId?: number }) {
  return (
    <DetailPage title={helpTitle(type)} id={menuId} load={(id) => new PrescriptionManagerRepository().qaMenuListDetail(id)} canBeEmpty>
      {({ data: questions = [] }) =>
        questions.length === 0 ? (
          <PageCommonEmpty />
        ) : (
          questions.map(({ id, title, reply = '' }, position) => (
            <HelpAnswer key={id ?? position} question={title}>
              <SafeHtml html={reply} />
            </HelpAnswer>
          ))
        )
      }
    </DetailPage>
  );
}
