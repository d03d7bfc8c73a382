/*
 * Shows one topic of the home page as a card: a header whose button opens the topic's full list as
 * a web page, and a body that previews the items the topic came with. The topic's type decides
 * both which address the button opens and which list the body draws. `reload` is handed down to
 * whichever list is drawn, so closing a page opened from the header or from an item leads to the
 * same callback.
 */
import type { SchoolHomeCmsBodyModel } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { openWebPage } from '@/base_business/web/view/openWebPage';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { ArticleList } from './ArticleList';
import { SchoolBookVideoTabPage } from './SchoolBookVideoTabPage';
import { VideoList } from './VideoList';

const articles = 1;
const videos = 2;

/**
 * `openList` treats each type other than 1 as videos, so topics have to pass this test before they
 * get a card.
 */
export const isShown = ({ type }: SchoolHomeCmsBodyModel): boolean => type === articles || type === videos;

interface Props {
  topic: SchoolHomeCmsBodyModel;
  /** Counts the answers that the topic has come with. */
  version: number;
  /** Runs after a page has closed on which the doctor may have liked or commented on something. */
  reload: () => void;
}

export function TopicCard({ topic, version, reload }: Props) {
  const { id = 0, name = '', type } = topic;
  const openList = () => {
    const url =
      type === articles ? HtmlProtocolHelper.getHealthSchoolArticleList(id, name) : HtmlProtocolHelper.getHealthSchoolVideoList(id, name);
    void openWebPage(name, url).then(reload);
  };
  return (
    <section className="topic-card">
      <header>
        <h2>{name}</h2>
        <button type="button" aria-label={`${name} 查看更多`} onClick={openList}>
          查看更多
        </button>
        {WidgetImage.asset('images/common_to_right.png')}
      </header>
      <TopicBody topic={topic} version={version} reload={reload} />
    </section>
  );
}

/** The topic's own items stand before those of its sub-topics. */
function TopicBody({ topic, version, reload }: Props) {
  const { type, articleList = [], videoList = [], subList = [] } = topic;
  // A topic's own list counts only if it fits the type and isn't empty. Type 1 with no articles
  // but two sub-topics falls through to the tabs.
  if (type === articles && articleList.length > 0) return <ArticleList articles={articleList} onClosed={reload} />;
  if (type === videos && videoList.length > 0) return <VideoList videos={videoList} onClosed={reload} />;
  // A new `version` changes the key, so React mounts the tabs afresh and drops state that belonged
  // to the earlier answer.
  if (subList.length > 0) return <SchoolBookVideoTabPage key={version} topic={topic} onClosed={reload} />;
  return (
    <div className="topic-empty">
      <PageCommonEmpty />
    </div>
  );
}
