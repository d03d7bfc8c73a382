/*
 * Lists the articles that can be sent to patients, searched by title and loaded page by page. Here
 * a card offers sending only; editing and deleting belong to the doctor's own list, which opens
 * from the row above.
 */
import { articleApi } from '@/api_repository';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { SearchedList } from '@/core/list';
import { nav } from '@/core/navigation';
import { CommonListItem, NvrAppBar, SearchFieldWidget } from '@/ui_kit';
import { ArticleCard } from './ArticleCard';
import { SendAction } from './SendAction';

/** All articles that the doctor may send to his patients. */
export function PagePatientArticle() {
  // `SearchedList` passes the page first and the search text second, while the request takes them
  // the other way round.
  const articles = useRecordList(() => new SearchedList((page, title) => articleApi.queryEduList(title, page)));
  // Own articles may have been changed or deleted on that page, so this list is read again on
  // return.
  const openOwn = async () => {
    await nav.push('PageMyPatientArticle');
    void articles.refresh();
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('患教资料')}
      <SearchFieldWidget hint="搜索" onChanged={articles.search} />
      <div className="article-own">
        {CommonListItem.listItemWithSelect('点击查看', '我的患教', { onTap: () => void openOwn(), showRedDot: false, textAlignment: 'right' })}
      </div>
      <PagedListView list={articles}>
        {(article) => (
          <ArticleCard key={article.id} article={article}>
            <SendAction articleId={article.id} />
          </ArticleCard>
        )}
      </PagedListView>
    </div>
  );
}
