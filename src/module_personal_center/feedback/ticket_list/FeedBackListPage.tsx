/*
 * Lists the feedback the doctor has sent, page by page, with a card for each ticket. The
 * RecordList fetches the pages, PagedListView draws the cards, and a tap opens the ticket's detail
 * page. When that page closes, the list is loaded again.
 */
import { CommonManagerRepository } from '@/api_repository';
import type { FeedBackListContentItem } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import { FeedbackTool } from '../FeedbackTool';
import { PageFeedBackDetail } from '../ticket_detail/PageFeedBackDetail';
import './ticket-list.css';

/** What the doctor has written to the service staff. */
export function FeedBackListPage() {
  // The function passed in creates the list, and the list supplies the page number for each
  // request.
  const tickets = useRecordList(() => new RecordList((page) => new CommonManagerRepository().queryFeedbackList(page)));
  const open = async ({ id = 0 }: FeedBackListContentItem) => {
    await nav.openPage(() => <PageFeedBackDetail id={id} />).result;
    // Runs only after the detail page has closed, whatever its result. The doctor may have
    // confirmed or rated the ticket there, and the card would otherwise still show the old status.
    void tickets.reload();
  };
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '历史反馈' })}
      <PagedListView list={tickets}>
        {(ticket, position) => <TicketCard key={ticket.id ?? position} ticket={ticket} onTap={() => void open(ticket)} />}
      </PagedListView>
    </div>
  );
}

/**
 * The whole card is one button, which is why its parts are spans and not blocks such as div, which
 * HTML doesn't allow inside a button.
 */
function TicketCard({ ticket, onTap }: { ticket: FeedBackListContentItem; onTap: () => void }) {
  // Absent pictures count as none, and the picture row is then left out. The status defaults to an
  // empty text because both the label and its colour are looked up from that string.
  const { content, imgs = [], status = '', submitTime = 0 } = ticket;
  return (
    <button type="button" className="ticket-card" onClick={onTap}>
      <span className="ticket-card-head">
        <span>{content}</span>
        <span style={{ color: FeedbackTool.stringToChineseStatusColor(status) }}>{FeedbackTool.stringToChineseStatus(status)}</span>
      </span>
      {imgs.length > 0 && (
        <span className="ticket-card-pictures">
          {imgs.map((address, index) => (
            <NetworkPicture key={index} address={address} style={{ width: '100%', height: '100%', borderRadius: 'var(--corner-small)', objectFit: 'cover' }} />
          ))}
        </span>
      )}
      <span className="ticket-card-foot">
        <time>{TimeUtil.getNowTimeFormat3(submitTime)}</time>
        <span>查看详情</span>
      </span>
    </button>
  );
}
