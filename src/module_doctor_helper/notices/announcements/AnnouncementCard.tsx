/*
 * Shows an announcement with its time of publishing, a button for its title and a preview of its
 * content, which stays visible after it has expired.
 */
import type { NoticeMessageListItemModel } from '@/api_repository/models';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { publishedAt } from './publishedAt';
import './announcements.css';

interface Props {
  announcement: NoticeMessageListItemModel;
  onTap: () => void;
}

/** An announcement that has expired can't be opened any more. */
export function AnnouncementCard({ announcement: { title, content = '', publishTime, invalidTime = 0 }, onTap }: Props) {
  // Without an `invalidTime` the default of 0 lies in the past, so the announcement counts as
  // expired. This is worked out at each render, not by a timer.
  const isExpired = TimeUtil.currentTimeMillis() > invalidTime;
  return (
    <article>
      <time>{publishedAt(publishTime)}</time>
      <div className="announcement-card" data-expired={isExpired}>
        <button type="button" disabled={isExpired} onClick={onTap}>
          {title}
        </button>
        <SafeHtml className="two-lines announcement-text announcement-preview" html={content} />
      </div>
    </article>
  );
}
