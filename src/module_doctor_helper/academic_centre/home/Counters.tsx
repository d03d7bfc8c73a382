import type { SchoolHomeCmsBodyTabItemModel } from '@/api_repository/models';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';

/** Who has written an article or made a film, and what other doctors thought of it. */
export const Counters = ({ item }: { item: SchoolHomeCmsBodyTabItemModel }) => (
  <span className="school-counters">
    <span>{item.author}</span>
    {WidgetImage.asset('images/common_see.png')}
    <small>{item.commentCount}</small>
    {WidgetImage.asset('images/common_good.png')}
    <small>{item.likeCount}</small>
  </span>
);
