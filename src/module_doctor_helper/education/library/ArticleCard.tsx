/*
 * Draws an article as a card for the lists: a summary that opens the detail page when tapped, and
 * a footer for the actions that the list passes in as children. `ArticleAction` is the button
 * meant for that footer, so that actions look alike in the lists.
 */
import type { ReactNode } from 'react';
import type { PatientArticleModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { W } from '@/core/screen';
import { CommonTags, WidgetImage } from '@/ui_kit';
import { tagsForRow } from '../articleTags';
import './library.css';

interface Props {
  article: PatientArticleModel;
  /** What the doctor can do with it. */
  children: ReactNode;
}

/** An article in a list. */
export function ArticleCard({ article, children }: Props) {
  const { id, imgUrl, title, author = '', hospitalName = '', tags } = article;
  // Each name is also part of a picture's file name and the React key, so it must be unique and
  // have its asset. `as const` keeps the pairs as tuples, which gives `name` and `count` their
  // separate types below.
  const counts = [
    ['check', article.watchCount],
    ['comment', article.commentCount],
    ['like', article.likeCount],
    ['share', article.shareCount],
  ] as const;
  // The footer stands outside the summary button: HTML allows no button within a button, and a tap
  // on an action mustn't open the article as well.
  return (
    <article className="article-card">
      <button type="button" className="article-summary" onClick={() => void nav.push('/pagePagePatientArticleDetail', id)}>
        {imgUrl && WidgetImage.getImageRect(4, W(72), imgUrl, W(128))}
        <span className="article-text">
          <strong>{title}</strong>
          <span className="article-author">{`${author}｜${hospitalName}`}</span>
          <CommonTags tags={tagsForRow(tags)} />
          <span className="article-counts">
            {counts.map(([name, count]) => (
              <span key={name}>
                {WidgetImage.asset(`images/patient_article_item_${name}.png`)}
                {count}
              </span>
            ))}
          </span>
        </span>
      </button>
      <footer>{children}</footer>
    </article>
  );
}

interface ActionProps {
  /**
   * Names both the asset and the CSS class, so a further value needs a picture and, where it
   * should look different, a style.
   */
  picture: 'edit' | 'share' | 'delete';
  text: string;
  onTap: () => void;
}

export const ArticleAction = ({ picture, text, onTap }: ActionProps) => (
  <button type="button" className={`article-action-${picture}`} onClick={onTap}>
    {WidgetImage.asset(`images/patient_article_${picture}.png`)}
    {text}
  </button>
);
