/*
 * Asks for the guide's question menus through a cubit that belongs to the page, and leaves it to
 * AnswerView to show the wait or the answer. An answer with menus becomes a phone row and the
 * topics.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { HelpKind } from '@/base_business/page_parts/help_topics/HelpKind';
import { HelpPhoneRow } from '@/base_business/page_parts/help_topics/HelpRow';
import { HelpTopics } from '@/base_business/page_parts/help_topics/HelpTopics';
import { useOwned } from '@/core/bloc';
import { NvrAppBar } from '@/ui_kit';

/** First help for a doctor who practises here: whom to call, and what others ask. */
export function PageCareerGuide() {
  // The same kind goes into this question and into HelpTopics below; change both together, or the
  // topics would be labelled with a kind they weren't asked for.
  const menus = useOwned(() => new AnswerCubit(() => new PrescriptionManagerRepository().qaMenuList(1, HelpKind.careerGuide)));
  // The outer `data` is the whole answer and the inner one its list; a missing list and an empty
  // one both give the empty page.
  return (
    <div className="page help-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '执业指南' })}
      <AnswerView cubit={menus} waiting={<PageCommonEmpty />}>
        {({ data }) =>
          data?.data?.length ? (
            <main className="page-cards">
              <HelpPhoneRow icon="images/page_me_call.png" />
              <HelpTopics title="Nuvarel互联网医执业指南" kind={HelpKind.careerGuide} menus={data} />
            </main>
          ) : (
            <PageCommonEmpty />
          )
        }
      </AnswerView>
    </div>
  );
}
