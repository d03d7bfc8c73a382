/*
 * Shows one article with its comments, and a footer to comment on it and like it. The page owns a
 * controller that loads the article and its comments; the parts below are observers that read from
 * it and redraw when it changes. Reactions go back through the same controller, so the article,
 * the like and the comments have a single source. Until an article is there, the page shows just
 * its title bar and, where loading failed, the reason.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type KeyboardEvent } from 'react';
import type { PatientArticleCommentModel, PatientArticleModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { useOwned } from '@/core/bloc';
import { S } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonTags, NvrAppBar, TextEditingController, TextInput, WidgetImage } from '@/ui_kit';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { htmlOfArticle } from '../articleContent';
import { readTags } from '../articleTags';
import { PatientArticleDetailController } from './PatientArticleDetailController';
import './detail.css';

interface Props {
  /** 0 where a chat names no article. */
  id: number;
}

export const PagePatientArticleDetail = observer(function PagePatientArticleDetail({ id }: Props) {
  const controller = useOwned(() => new PatientArticleDetailController(id));
  const { article, failure } = controller;
  // With id 0 nothing is requested; the empty page shows at once because the markup tests `!id`
  // too.
  useEffect(() => {
    if (id) void controller.load();
  }, [id, controller]);
  return (
    <div className="page article-detail">
      {NvrAppBar.titleAppbar('患教资料')}
      {(!id || failure === 'refused') && <PageCommonEmpty />}
      {failure === 'lost' && <PageCommonRetry onRetry={() => void controller.load()} />}
      {article && (
        <>
          <main>
            <Article article={article} />
            <Comments controller={controller} />
          </main>
          <Reactions controller={controller} />
        </>
      )}
    </div>
  );
});

/**
 * The stored content still carries its markers and the tags are one text with commas, so both are
 * converted here before they are shown.
 */
const Article = ({ article: { title, author, createdTime, tags, content } }: { article: PatientArticleModel }) => (
  <section>
    <h2>{title}</h2>
    <p className="article-origin">
      <span>作者：{author}</span>
      <time>发布时间：{TimeUtil.getNowTimeFormat1({ milliseconds: createdTime })}</time>
    </p>
    <div className="article-tags">
      标签：
      <CommonTags tags={readTags(tags)} />
    </div>
    <SafeHtml html={htmlOfArticle(content)} className="article-content" />
  </section>
);

/**
 * Comments have no ids, so their place in the list serves as key. That holds as long as a comment
 * keeps no state of its own.
 */
const Comments = observer(function Comments({ controller: { comments } }: { controller: PatientArticleDetailController }) {
  return (
    <section className="article-comments">
      <h3>评论</h3>
      {comments.items.map((comment, index) => (
        <Comment key={index} comment={comment} />
      ))}
      {comments.isEmpty && <PageCommonEmpty />}
      {comments.status === 'failed' && <PageCommonRetry onRetry={() => void comments.refresh()} />}
    </section>
  );
});

/**
 * A missing avatar becomes an empty address, and `errorPic` names the picture to use in its place.
 */
const Comment = ({ comment: { avatar = '', accountName, createdTime, content } }: { comment: PatientArticleCommentModel }) => (
  <div className="article-comment">
    {WidgetImage.getImageRect('50%', S(40), avatar, S(40), { errorPic: 'images/im_patient_default_icon.png' })}
    <strong>{accountName}</strong>
    <time>{TimeUtil.getNowTimeFormat1({ milliseconds: createdTime })}</time>
    <p>{content}</p>
  </div>
);

/** Where the doctor comments on the article and likes it. */
const Reactions = observer(function Reactions({ controller }: { controller: PatientArticleDetailController }) {
  // The two change at different moments: after a like, `isLiked` turns as soon as the server
  // accepts it, while `likeCount` follows when the article has been read again.
  const { article, isLiked } = controller;
  // The draft's name contains the article's id, so a comment begun under one article doesn't turn
  // up under another.
  const { form: text } = useDraft({ of: `comment on article ${controller.id}`, create: () => new TextEditingController(), isKeptSilently: true, isBeside: true });
  // Enter also confirms a word in an input method, as when pinyin becomes characters;
  // `isComposing` keeps that from sending half a comment. The field is cleared only when `comment`
  // returns true, so after a failure the doctor still has his text.
  const send = async (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || event.nativeEvent.isComposing || !text.text) return;
    if (await controller.comment(text.text)) text.clear();
  };
  return (
    <footer>
      <TextInput controller={text} placeholder="请输入您的评论" aria-label="评论" enterKeyHint="send" onKeyDown={(event) => void send(event)} />
      <button type="button" aria-label="点赞" aria-pressed={isLiked} onClick={() => void controller.like()}>
        {WidgetImage.asset(`images/patient_article_comment_${isLiked ? 'like' : 'unlike'}.png`)}
        {article?.likeCount}
      </button>
    </footer>
  );
});
