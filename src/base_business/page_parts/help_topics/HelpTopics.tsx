/*
 * Renders the start of a help menu, followed by a note with the service number. A tap on a topic
 * opens its detail page, and the header button leads to the help centre page; both pass `kind`
 * along.
 */
import type { QaMenuListBodyModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { settings } from '@/core/settings';
import { WidgetImage } from '@/ui_kit';
import { showHelpPhone } from '../help_phone/HelpPhoneDialog';
import type { HelpKind } from './HelpKind';
import './help-topics.css';

/**
 * With 7 topics, 6 are drawn and the header button appears; with exactly 6 there is no button.
 */
const mostTopics = 6;

interface Props {
  title: string;
  kind: HelpKind;
  menus: QaMenuListBodyModel;
}

/** The first topics that doctors ask about, and whom to call when none of them helps. */
export function HelpTopics({ title, kind, menus: { total, data: topics = [] } }: Props) {
  // A zero or absent total hides the note with the phone number too, not just the topics.
  if (!total) return null;
  return (
    <>
      <section className="help-topics">
        <header>
          <h2>{title}</h2>
          {topics.length > mostTopics && (
            <button type="button" onClick={() => void nav.push('/pageHelpCenterHome', kind)}>
              查看更多
              {arrow()}
            </button>
          )}
        </header>
        {topics.slice(0, mostTopics).map((topic, position) => (
          <button key={position} type="button" className="help-topic" onClick={() => openHelpTopic(kind, topic.id)}>
            <span>{topic.name}</span>
            {arrow()}
          </button>
        ))}
      </section>
      <p className="help-topics-note">
        温馨提示：
        <br />
        在使用Nuvarel互联网医院的过程中，如有系统问题请致电：
        <br />
        <button type="button" className="finger-room" onClick={showHelpPhone}>
          {settings.servicePhone.shown}
        </button>
        <br />
        上班时间：周一至周五9:00-12:00 13:30-20:00因咨询人数较多，如遇繁忙或无人接听，请耐心等待。
      </p>
    </>
  );
}

const arrow = () => WidgetImage.asset('images/common_to_right_72.png');

/**
 * A topic without an id opens the detail page with `menuId` 0.
 */
export function openHelpTopic(kind: HelpKind, menuId = 0): void {
  void nav.push('/pageHelpCenterDetail', { type: kind, menuId });
}
