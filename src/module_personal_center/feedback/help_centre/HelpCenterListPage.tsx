/*
 * Lists the help topics of one kind page by page. The RecordList fetches a page whenever it is
 * asked for one, PagedListView draws what has arrived, and a tap hands the kind and the topic's id
 * to openHelpTopic.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import { helpTitle } from '@/base_business/page_parts/help_topics/HelpKind';
import { openHelpTopic } from '@/base_business/page_parts/help_topics/HelpTopics';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { NvrAppBar, WidgetImage } from '@/ui_kit';
import './help-centre.css';

/** All topics of one kind. */
export function HelpCenterListPage({ type }: { type: number }) {
  // The kind is captured when the list is created, and the page number comes from the list, so
  // each request differs only in its page.
  const topics = useRecordList(() => new RecordList((page) => new PrescriptionManagerRepository().qaMenuList(page, type)));
  return (
    <div className="page help-page">
      {NvrAppBar.getTitleAppBarNormal({ title: helpTitle(type) })}
      <PagedListView list={topics}>
        {({ id, name }, position) => (
          <button key={id ?? position} type="button" className="help-menu" onClick={() => openHelpTopic(type, id)}>
            <span>{name}</span>
            {WidgetImage.asset('images/common_to_right_72.png')}
          </button>
        )}
      </PagedListView>
    </div>
  );
}
