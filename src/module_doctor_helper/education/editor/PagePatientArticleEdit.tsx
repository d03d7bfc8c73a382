/*
 * The page on which a doctor writes a new article or changes a saved one. A saved one is first
 * fetched by its id, and only then is the editor mounted; a new one gets the editor at once. The
 * editor binds its fields to an `ArticleForm` kept as a draft, and the bottom button checks the
 * form, saves it and ends the draft.
 */
import { observer } from 'mobx-react-lite';
import { articleApi } from '@/api_repository';
import type { IllnessSearchItemModel, PatientArticleModel } from '@/api_repository/models';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { RemovableChips } from '@/base_business/care/prescriptions/RemovableChips';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { CommonBorder, CommonButton, cutTag, NvrAppBar, Switch, TextInput, ToastUtil } from '@/ui_kit';
import { RichTextField } from '@/ui_kit/editor/RichTextField';
import { ArticleForm } from './ArticleForm';
import './editor.css';

interface Props {
  article?: PatientArticleModel;
}

export const PagePatientArticleEdit = ({ article }: Props) => (
  <div className="page article-editor">
    {NvrAppBar.titleAppbar('编辑患教资料', { leftCallback: () => nav.back() })}
    {article ? <SavedArticle id={article.id} /> : <Editor />}
  </div>
);

/** The list that the doctor comes from may be older than what he wrote on another phone. */
function SavedArticle({ id }: { id: number }) {
  const saved = useOwned(() => new AnswerCubit(() => articleApi.getEduDetail(id)));
  // The editor is mounted only with data, because `ArticleForm` takes its starting values and its
  // snapshot of the text once, in the constructor.
  return <AnswerView cubit={saved}>{({ data }) => (data ? <Editor article={data} /> : <PageCommonEmpty />)}</AnswerView>;
}

const Editor = observer(function Editor({ article }: Props) {
  // Each saved article has a draft under its own id, such as "article 12", while all new ones
  // share "article new". A new article left unfinished is therefore the one that a later draft of
  // that name refers to.
  const { form, finish } = useDraft({ of: `article ${article?.id ?? 'new'}`, create: () => new ArticleForm(article) });
  // The chips show tags shortened by `cutTag` but are removed by key, so two tags that look the
  // same when cut can still be told apart.
  const { title, tags, editor, isPublic } = form;

  // Waits for the search page to close. If it hands back no diagnosis, or one without a name, the
  // tags stay as they are.
  const addTag = async () => {
    const diagnosis = await nav.push<IllnessSearchItemModel>('/page_illness_search');
    if (diagnosis?.name) tags.add(diagnosis.name);
  };
  // Only the first complaint is shown, and nothing is sent while there is one. `finish` waits for
  // a successful save, so after a failure the form is still there to try again.
  const save = async () => {
    if (form.complaint) return ToastUtil.show(form.complaint);
    if (await form.save()) finish();
  };

  return (
    <>
      <main className="page-cards">
        <section>
          <header>
            <h2>患教标题</h2>
            <small>（不少于5个字）</small>
            <button type="button" onClick={() => void addTag()}>
              添加标签
            </button>
          </header>
          <TextInput
            multiline
            className="article-title"
            style={CommonBorder.outLineBorder()}
            controller={title}
            enterKeyHint="done"
            maxLength={20}
            placeholder="请输入"
            aria-label="患教标题"
          />
          <RemovableChips chips={tags.entries} textOf={cutTag} onDelete={(key) => tags.remove(key)} />
        </section>
        <section>
          <RichTextField controller={editor} title="患教内容" />
        </section>
        <label>
          默认设置公开
          <span>{isPublic ? '公开' : '隐藏'}</span>
          <Switch value={isPublic} onToggle={(value) => form.set({ isPublic: value })} />
        </label>
      </main>
      {CommonButton.bottomButton(() => void save(), { title: '下一步' })}
    </>
  );
});
