/*
 * Holds an article's title, tags, text and visibility while they are edited, and saves them. It
 * starts from a given article or empty, with new articles public. Saving first settles the content
 * and cover, publishing pictures where the text has changed, then either updates the article by
 * its id or sends a new one through `sendOnce`. `complaint` has to be empty before `save` is
 * called, since `save` doesn't check it.
 */
import { articleApi } from '@/api_repository';
import type { PatientArticleModel } from '@/api_repository/models';
import { isBlank } from '@/base_business/files/rich_text/isBlank';
import { publishOrTell } from '@/base_business/files/rich_text/publishPictures';
import { Form } from '@/base_business/forms/drafts/Form';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { KeyedList } from '@/core/list';
import type { JsonObject } from '@/core/records';
import { TextEditingController } from '@/ui_kit';
import { QuillController } from '@/ui_kit/editor/QuillController';
import { readArticle, writeArticle } from '../articleContent';
import { readTags } from '../articleTags';

const shortestTitle = 5;

/**
 * The order is content, cover, public flag, tags, title. `save` builds the tuple, and
 * `findArticles` and the `title` callback pick from it by position, so a change to the parameters
 * of `addEdu` reaches all three.
 */
type Values = Parameters<typeof articleApi.addEdu>;

/** An article while the doctor writes it, or changes one of his. */
export class ArticleForm extends Form<ArticleForm> {
  readonly title: TextEditingController;
  readonly tags: KeyedList<string>;
  readonly editor: QuillController;
  isPublic: boolean;
  /**
   * Taken from the editor rather than from the stored HTML, so that later comparisons set the
   * editor's own form against itself. `write` uses it to tell whether the text was touched and
   * which pictures are new.
   */
  readonly #textAtFirst: string;

  constructor(private readonly article?: PatientArticleModel) {
    super();
    this.title = new TextEditingController(article?.title);
    this.tags = new KeyedList(readTags(article?.tags));
    this.editor = new QuillController(article && readArticle(article.content));
    this.isPublic = article ? article.open === 1 : true;
    this.#textAtFirst = JSON.stringify(this.editor.parts);
    this.hold(['title', 'tags', 'editor', 'isPublic']);
  }

  /**
   * A picture stands on a line of its own, as its address. The parts "a\n\n" and picture x first
   * give "a\n\n\nx\n", which then shrinks to "a\nx\n".
   */
  written({ editor, isPublic }: JsonObject): Record<string, string> {
    const { parts } = editor as unknown as QuillController['content'];
    const text = parts.map(({ insert }) => (typeof insert === 'string' ? insert : `\n${String(insert.image)}\n`)).join('');
    return {
      // Not all blank lines are stored.
      editor: text.replace(/\n+/g, '\n'),
      isPublic: isPublic ? '公开' : '隐藏',
    };
  }

  /** What still has to be done before it can be saved. */
  get complaint(): string {
    if (this.title.text.length < shortestTitle) return `请输入标题不少于${shortestTitle}个字`;
    if (this.tags.length === 0) return '请选择标签';
    return isBlank(this.editor.parts) ? '请填写内容' : '';
  }

  /** True once the server has it. */
  async save(): Promise<boolean> {
    const written = await this.write();
    if (!written) return false;
    const { content, cover } = written;
    const values: Values = [content, cover, this.isPublic ? 1 : 0, this.tags.values.join(','), this.title.text];
    const amend = (id: number) => articleApi.updateEdu(id, ...values);
    const { article } = this;
    // An update can be repeated without making a second article, so a plain request will do. A new
    // article has no id yet, which is why it goes through `sendOnce` with a way to find and amend
    // it.
    if (article) return !!(await ask(() => amend(article.id), { loading: true }));
    const sent = await sendOnce({
      name: 'article new',
      content: values,
      send: () => articleApi.addEdu(...values),
      find: findArticles,
      title: ([, , , , title]) => title,
      amend,
    });
    return !!sent;
  }

  /**
   * Settles content and cover; undefined means that the pictures couldn't be published, and then
   * `save` sends nothing.
   */
  private async write(): Promise<{ content: string; cover: string } | undefined> {
    const { content = '', imgUrl = '' } = this.article ?? {};
    // A text that he left alone stays as it is, also where another source wrote it.
    if (this.article && JSON.stringify(this.editor.parts) === this.#textAtFirst) return { content, cover: imgUrl };
    const published = await publishOrTell(this.editor.parts);
    if (!published) return undefined;
    // The cover is the first picture that wasn't in the text at the start: if it opened with a and
    // now holds a, b and c, the cover is b. Without a new picture the former cover stays.
    const pictures = published.parts.flatMap((part) => ('image' in part ? [part.image] : []));
    // One that came from the phone may be on the net since an earlier try.
    const added = pictures.find((picture) => !this.#textAtFirst.includes(picture));
    return { content: writeArticle(published.parts), cover: added ?? imgUrl };
  }
}

/**
 * Looks among the doctor's own articles for those with the same title and content. Cover, tags and
 * visibility don't count for the match.
 */
async function findArticles([content, , , , title]: Values): Promise<number[]> {
  return idsWith(await everyRecord((page) => articleApi.queryMyEduList(title, page)), { title, content });
}
