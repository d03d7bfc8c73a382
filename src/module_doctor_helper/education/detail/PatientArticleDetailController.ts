import { action, makeObservable, observable, observableRef } from 'mobx';
import { articleApi } from '@/api_repository';
import type { PatientArticleCommentModel, PatientArticleModel } from '@/api_repository/models';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask, complaintOf, outcomeOf } from '@/core/ask';
import { RecordList } from '@/core/list';
import { overlay } from '@/core/overlay';

/** An article with its newest comments. */
export class PatientArticleDetailController {
  article: PatientArticleModel | undefined;
  isLiked = false;
  /** Why there is no article: it didn't arrive, or the server has none. */
  failure: 'lost' | 'refused' | undefined;
  readonly comments: RecordList<PatientArticleCommentModel>;
  #isLiking = false;

  constructor(readonly id: number) {
    // Comments have no ids; each stands for itself.
    this.comments = new RecordList(() => articleApi.queryCommentList(id), (comment) => comment);
    makeObservable(this, { article: observableRef, isLiked: observable, failure: observable, show: action, setLiked: action });
  }

  load = async (): Promise<void> => {
    void this.comments.refresh();
    const outcome = await outcomeOf(() => articleApi.getEduDetail(this.id), { loading: true });
    overlay.showToast(complaintOf(outcome));
    const article = outcome.kind === 'ok' ? outcome.answer.data : undefined;
    this.show(article, outcome.kind === 'failed' ? 'lost' : 'refused');
    this.setLiked(article?.isLike ?? false);
  };

  /** Likes the article, or takes the like back. Taps count again once the server has answered. */
  like = async (): Promise<void> => {
    if (this.#isLiking) return;
    this.#isLiking = true;
    // The second half of a double tap would take the like back once a quick answer is there.
    overlay.settle();
    const isLiked = !this.isLiked;
    const answer = await ask(() => articleApi.doLike(this.id, isLiked ? 1 : 0));
    if (answer) this.setLiked(isLiked);
    const outcome = await outcomeOf(() => articleApi.getEduDetail(this.id));
    const article = outcome.kind === 'ok' ? outcome.answer.data : undefined;
    if (article) this.show(article);
    // Without an answer the server alone knows whether the like counts.
    if (article && !answer) this.setLiked(article.isLike ?? false);
    this.#isLiking = false;
  };

  /** True once the comment is there. */
  comment = async (text: string): Promise<boolean> => {
    const sent = await sendOnce({
      name: `comment on article ${this.id}`,
      content: text,
      send: () => articleApi.doComment(this.id, text),
      find: async (text) => {
        const comments = (await dataOf(articleApi.queryCommentList(this.id)))?.data ?? [];
        return comments.filter(({ content }) => content === text).map(({ createdTime }) => createdTime);
      },
      title: (text) => text,
    });
    void this.comments.refresh();
    return !!sent;
  };

  show(article: PatientArticleModel | undefined, failure?: 'lost' | 'refused'): void {
    this.article = article;
    this.failure = article ? undefined : failure;
  }

  setLiked(isLiked: boolean): void {
    this.isLiked = isLiked;
  }
}
