import { action, makeObservable, observable, observableRef } from 'mobx';
import { articleApi } from '@/api_repository';
import type { PatientArticleCommentModel, PatientArticleModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';

/** An article with its newest comments. */
export class PatientArticleDetailController {
  article: PatientArticleModel | undefined;
  isLiked = false;
  /** The article could not be loaded. */
  hasFailed = false;
  readonly comments: RecordList<PatientArticleCommentModel>;
  #isLiking = false;

  constructor(private readonly id: number) {
    // Comments have no ids; each stands for itself.
    this.comments = new RecordList(() => articleApi.queryCommentList(id), (comment) => comment);
    makeObservable(this, { article: observableRef, isLiked: observable, hasFailed: observable, show: action, setLiked: action });
  }

  load = async (): Promise<void> => {
    void this.comments.refresh();
    const answer = await ask(() => articleApi.getEduDetail(this.id), { loading: true });
    this.show(answer?.data);
    this.setLiked(answer?.data?.isLike ?? false);
  };

  /** Likes the article, or takes the like back. Taps count again once the server has answered. */
  like = async (): Promise<void> => {
    if (this.#isLiking) return;
    this.#isLiking = true;
    const isLiked = !this.isLiked;
    const answer = await ask(() => articleApi.doLike(this.id, isLiked ? 1 : 0));
    if (answer) {
      this.setLiked(isLiked);
      const { data } = (await ask(() => articleApi.getEduDetail(this.id))) ?? {};
      if (data) this.show(data);
    }
    this.#isLiking = false;
  };

  /** True once the comment is there. */
  comment = async (text: string): Promise<boolean> => {
    const answer = await ask(() => articleApi.doComment(this.id, text), { loading: true });
    // One whose answer was lost may be there too, and the doctor should see it before he sends it again.
    void this.comments.refresh();
    return !!answer;
  };

  show(article: PatientArticleModel | undefined): void {
    this.article = article;
    this.hasFailed = !article;
  }

  setLiked(isLiked: boolean): void {
    this.isLiked = isLiked;
  }
}
