/*
 * Draws a tab for each sub-topic and fits the box to the one in sight. TabPages reports the
 * selected index, which leads to that sub-topic's item count and on to a height that the
 * stylesheet gets as a variable.
 */
import { useState } from 'react';
import type { SchoolHomeCmsBodyModel } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { W } from '@/core/screen';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { ArticleList } from './ArticleList';
import { VideoList } from './VideoList';

interface Props {
  topic: SchoolHomeCmsBodyModel;
  /** A page that was opened here has been closed. */
  onClosed: () => void;
}

const emptyHeight = 180;

/** The sub-topics of a topic, one in sight: of each the first two items. */
export function SchoolBookVideoTabPage({ topic, onClosed }: Props) {
  const [selected, setSelected] = useState(0);
  const subTopics = topic.subList ?? [];
  const hasArticles = topic.type === 1;
  // Heights before scaling: one article gives 92, two or more give 184, and two films give 480.
  const itemHeight = hasArticles ? 92 : 240;
  const itemsOf = ({ articleList, videoList }: SchoolHomeCmsBodyModel) => (hasArticles ? articleList : videoList) ?? [];
  // Needs at least one sub-topic: with an empty `subList` there is nothing at index 0, and taking
  // it apart would throw.
  const count = itemsOf(subTopics[selected]!).length;
  const height = count === 0 ? emptyHeight : Math.min(count, 2) * itemHeight;
  const pageOf = (subTopic: SchoolHomeCmsBodyModel) => {
    const items = itemsOf(subTopic);
    if (items.length === 0) return <PageCommonEmpty />;
    return hasArticles ? <ArticleList articles={items} onClosed={onClosed} /> : <VideoList videos={items} onClosed={onClosed} />;
  };
  return (
    <div className="sub-topics" style={{ '--box-height': W(height) } as React.CSSProperties}>
      <TabPages hidesSingleTab={false} onSelected={setSelected} tabs={subTopics.map((one) => ({ label: one.name ?? '', page: pageOf(one) }))} />
    </div>
  );
}
