import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './detail-cards.css';

export interface StatusLook {
  icon: string;
  color: string;
  title: string;
}

interface Props {
  look: StatusLook;
  hint: string;
  /** Empty when nobody knows it. */
  time: string;
}

/** How far an order is, at the top of its page. */
export const StatusCard = ({ look: { icon, color, title }, hint, time }: Props) => (
  <section className="detail-card status-card">
    <h2 style={{ color }}>
      {WidgetImage.asset(icon)}
      {title}
    </h2>
    <p>{hint}</p>
    <time>{time}</time>
  </section>
);
