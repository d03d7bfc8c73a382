/*
 * Lists the doctor's own articles with a search field, and lets him add, edit, send and delete
 * them. The list is paged and searched on the server by title. Adding, editing and deleting each
 * end in a refresh, as the list doesn't change its records itself.
 */
import { articleApi } from '@/api_repository';
import type { PatientArticleModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { ask } from '@/core/ask';
import { SearchedList } from '@/core/list';
import { nav } from '@/core/navigation';
import { CommonDialog, NvrAppBar, SearchFieldWidget } from '@/ui_kit';
import { ArticleAction, ArticleCard } from './ArticleCard';
import { SendAction } from './SendAction';

/** What the doctor has written himself. */
export function PageMyPatientArticle() {
  const articles = useRecordList(() => new SearchedList((page, title) => articleApi.queryMyEduList(title, page)));

  // Without an article the editor starts a new one. The refresh runs after the editor has closed,
  // whether or not something was saved.
  const edit = async (article?: PatientArticleModel) => {
    await nav.push('PagePatientArticleEdit', article);
    void articles.refresh();
  };
  const remove = ({ id }: PatientArticleModel) => {
    // `dialog` is declared further down, which works because this runs only on a tap, when the
    // dialog has long been assigned. It closes on success alone, so after a failure the doctor can
    // confirm again.
    const confirm = async () => {
      if (await ask(() => articleApi.delEdu(id), { loading: true })) dialog.close();
      // An article whose deletion failed may be gone after all.
      void articles.refresh();
    };
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(() => void confirm(), { tip: '确认删除' }));
  };

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('我的患教', { rightTitle: '新增', rightCallback: () => void edit() })}
      <SearchFieldWidget hint="搜索" onChanged={articles.search} />
      <PagedListView list={articles}>
        {(article) => (
          <ArticleCard key={article.id} article={article}>
            <ArticleAction picture="edit" text="编辑" onTap={() => void edit(article)} />
            <SendAction articleId={article.id} />
            <ArticleAction picture="delete" text="删除" onTap={() => remove(article)} />
          </ArticleCard>
        )}
      </PagedListView>
    </div>
  );
}
