import { observer } from 'mobx-react-lite';
import type { IllnessSearchItemModel, PatientArticleModel } from '@/api_repository/models';
import { useResumable } from '@/base_business/drafts/useResumable';
import { useUnsavedChanges } from '@/base_business/drafts/useUnsavedChanges';
import { RemovableChips } from '@/base_business/prescriptions/RemovableChips';
import { nav, useRoute } from '@/core/navigation';
import { CommonBorder, CommonButton, cutTag, NvrAppBar, Switch, TextInput, ToastUtil } from '@/ui_kit';
import { RichTextField } from '@/ui_kit/editor/RichTextField';
import { ArticleForm } from './ArticleForm';
import './editor.css';

interface Props {
  article?: PatientArticleModel;
}

export const PagePatientArticleEdit = observer(function PagePatientArticleEdit({ article }: Props) {
  const page = useRoute();
  const form = useResumable(`article ${article?.id}`, () => new ArticleForm(article));
  const { title, tags, editor, isPublic } = form;
  const leave = useUnsavedChanges(() => form.isChanged);

  const addTag = async () => {
    const diagnosis = await nav.push<IllnessSearchItemModel>('/page_illness_search');
    if (diagnosis?.name) tags.add(diagnosis.name);
  };
  const save = async () => {
    if (form.complaint) ToastUtil.show(form.complaint);
    else if (await form.save()) page.close();
  };

  return (
    <div className="page article-editor">
      {NvrAppBar.titleAppbar('编辑患教资料', { leftCallback: leave })}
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
          <Switch value={isPublic} onToggle={(value) => form.setPublic(value)} />
        </label>
      </main>
      {CommonButton.bottomButton(() => void save(), { title: '下一步' })}
    </div>
  );
});
