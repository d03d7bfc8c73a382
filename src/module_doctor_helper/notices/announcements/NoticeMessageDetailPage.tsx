/*
 * Shows one announcement in full: title, publisher, time of publication and the body as HTML. It
 * draws all of it from the record handed in, without a request or state of its own.
 */
import type { NoticeMessageListItemModel } from '@/api_repository/models';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import './announcements.css';

export const NoticeMessageDetailPage = ({ announcement }: { announcement: NoticeMessageListItemModel }) => {
  // The defaults replace absent fields, not null ones; without a publishTime the formatter gets 0.
  const { title, publisher = '', publishTime = 0, content = '' } = announcement;
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '消息详情' })}
      <main className="page-cards">
        <article className="detail-card">
          <h2>{title}</h2>
          <p className="announcement-source">
            <span>作者：{publisher}</span>
            <span>发布时间：{TimeUtil.getNowTimeFormat3(publishTime)}</span>
          </p>
          <SafeHtml className="announcement-text" html={content} />
        </article>
      </main>
    </div>
  );
};
