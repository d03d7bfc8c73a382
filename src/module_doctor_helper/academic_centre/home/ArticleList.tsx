/*
 * Draws a row for each article and opens its web page on a tap. The parent hears of it through
 * `onClosed` once the promise of the opened page resolves, which is its moment to reload.
 */
import type { SchoolHomeCmsBodyTabItemModel } from '@/api_repository/models';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { openWebPage } from '@/base_business/web/view/openWebPage';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { Counters } from './Counters';
import { tagChips } from './tagChips';

interface Props {
  articles: SchoolHomeCmsBodyTabItemModel[];
  /** An article that was opened has been closed. */
  onClosed: () => void;
}

export function ArticleList({ articles, onClosed }: Props) {
  // An article without an id or title is opened with 0 and an empty text. `onClosed` hangs on
  // success alone: a rejected promise doesn't call it.
  const open = (id = 0, title = '') => void openWebPage('', HtmlProtocolHelper.getHealthSchoolArticleDetail(id, title)).then(onClosed);
  // Chips take their position as key, so equal tag texts can't clash.
  return (
    <div>
      {articles.map((article) => (
        <button key={article.id} type="button" className="article-row" onClick={() => open(article.id, article.title)}>
          {WidgetImage.getImageRect(4, W(72), article.cover ?? '', W(128))}
          <span className="article-texts">
            <strong>{article.title}</strong>
            <span className="school-tags">
              {tagChips(article.tags).map((tag, position) => (
                <span key={position}>{tag}</span>
              ))}
            </span>
            <Counters item={article} />
          </span>
        </button>
      ))}
    </div>
  );
}
