/*
 * Turns a ticket's trace into cards, in the order of the trace: what the doctor wrote, then the
 * reply if there is one. Both kinds of card show a text that can be expanded and a grid of
 * pictures.
 */
import type { TraceBean } from '@/api_repository/models';
import '@/base_business/page_parts/detail_pages/detail-cards.css';
import { ExpandableText } from '@/base_business/page_parts/expandable_text/ExpandableText';
import { CommonListItem, PictureGrid } from '@/ui_kit';
import './exchange.css';

/** What the doctor wrote, each time with the staff's reply. */
export function FeedBackAndAnswer({ trace }: { trace: TraceBean[] }) {
  // The reply's text decides whether there is an answer card, so an exchange still waiting for one
  // ends with the doctor's own words.
  return trace.map((exchange, position) => (
    <div key={position} className="exchange">
      <FeedbackInfo {...exchange} />
      {exchange.replyContent && <AnswerContent text={exchange.replyContent} pictures={exchange.replyImgs} />}
    </div>
  ));
}

/**
 * Contact is shown as it comes, while absent text and pictures become empty ones; the caption for
 * pictures is left out when there are none.
 */
function FeedbackInfo({ contact, content = '', imgs = [] }: Pick<TraceBean, 'contact' | 'content' | 'imgs'>) {
  return (
    <section className="detail-card exchange-part">
      <h2 className="detail-heading">反馈内容</h2>
      {CommonListItem.mySimpleListItem(contact, '联系方式:')}
      <hr />
      {CommonListItem.mySimpleListItem('', '问题描述:')}
      <ExpandableText text={content} />
      {imgs.length > 0 && CommonListItem.mySimpleListItem('', '图片')}
      <PictureGrid addresses={imgs} label="反馈图片" />
    </section>
  );
}

function AnswerContent({ text, pictures = [] }: { text: string; pictures?: string[] }) {
  return (
    <section className="detail-card exchange-part">
      <h2 className="detail-heading">回复内容</h2>
      <ExpandableText text={text} />
      <PictureGrid addresses={pictures} label="回复图片" />
    </section>
  );
}
