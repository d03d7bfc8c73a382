import { action, makeObservable, observable } from 'mobx';
import { articleApi } from '@/api_repository';
import { BaseModel, type PatientArticleModel } from '@/api_repository/models';
import { isBlank } from '@/base_business/rich_text/isBlank';
import { publishPictures } from '@/base_business/rich_text/publishPictures';
import { ask } from '@/core/ask';
import { KeyedList } from '@/core/list';
import { TextEditingController } from '@/ui_kit';
import { QuillController } from '@/ui_kit/editor/QuillController';
import { readArticle, writeArticle } from '../articleContent';
import { readTags } from '../articleTags';

const shortestTitle = 5;

/** An article while the doctor writes it, or changes one of his. */
export class ArticleForm {
  readonly title: TextEditingController;
  readonly tags: KeyedList<string>;
  readonly editor: QuillController;
  isPublic: boolean;
  readonly #textAtFirst: string;
  /** What was sent last as a new article: the answer may have got lost, and the article be there. */
  #sent: { title: string; content: string } | undefined;

  constructor(private readonly article?: PatientArticleModel) {
    this.title = new TextEditingController(article?.title);
    this.tags = new KeyedList(readTags(article?.tags));
    this.editor = new QuillController(article && readArticle(article.content));
    this.isPublic = this.wasPublic;
    this.#textAtFirst = this.text;
    makeObservable(this, { isPublic: observable, setPublic: action });
  }

  private get wasPublic(): boolean {
    return this.article ? this.article.open === 1 : true;
  }

  private get text(): string {
    return JSON.stringify(this.editor.parts);
  }

  private get isTextChanged(): boolean {
    return this.text !== this.#textAtFirst;
  }

  get isChanged(): boolean {
    const isRetitled = this.title.text !== (this.article?.title ?? '');
    return isRetitled || this.tags.isChanged || this.isPublic !== this.wasPublic || this.isTextChanged;
  }

  /** What still has to be done before it can be saved. */
  get complaint(): string {
    if (this.title.text.length < shortestTitle) return `请输入标题不少于${shortestTitle}个字`;
    if (this.tags.length === 0) return '请选择标签';
    return isBlank(this.editor.parts) ? '请填写内容' : '';
  }

  setPublic(isPublic: boolean): void {
    this.isPublic = isPublic;
  }

  /** True once the server has it. */
  save = async (): Promise<boolean> => !!(await ask(() => this.send(), { loading: true }));

  private async send(): Promise<BaseModel> {
    const written = await this.write();
    // Of a refused picture the doctor has been told.
    if (!written) return new BaseModel({ code: 1, msg: '' });
    const { content, cover } = written;
    const title = this.title.text;
    const rest = [cover, this.isPublic ? 1 : 0, this.tags.values.join(','), title] as const;
    const id = this.article?.id ?? (await this.findSent());
    if (id !== undefined) return articleApi.updateEdu(id, content, ...rest);
    this.#sent = { title, content };
    return articleApi.addEdu(content, ...rest);
  }

  private async write(): Promise<{ content: string; cover: string } | undefined> {
    const { content = '', imgUrl = '' } = this.article ?? {};
    // A text that he left alone stays as it is, also where another source wrote it.
    if (this.article && !this.isTextChanged) return { content, cover: imgUrl };
    const published = await publishPictures(this.editor.parts);
    return published && { content: writeArticle(published.parts), cover: published.firstPicture || imgUrl };
  }

  private async findSent(): Promise<number | undefined> {
    const sent = this.#sent;
    if (!sent) return undefined;
    const { data } = await articleApi.queryMyEduList(sent.title, 1);
    return data?.data.find(({ title, content }) => title === sent.title && content === sent.content)?.id;
  }
}
