/*
 * Draws videos as a column of buttons, each with its cover, title and counters. A tap opens the
 * video's web page under its title, and `onClosed` runs when the promise of that page resolves,
 * which lets the parent fetch counts that may have changed meanwhile.
 */
import type { SchoolHomeCmsBodyTabItemModel } from '@/api_repository/models';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { openWebPage } from '@/base_business/web/view/openWebPage';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { Counters } from './Counters';

interface Props {
  videos: SchoolHomeCmsBodyTabItemModel[];
  /** A film that was opened has been closed. */
  onClosed: () => void;
}

export function VideoList({ videos, onClosed }: Props) {
  // The defaults let an item without id or title through as 0 and an empty title, rather than
  // putting "undefined" into the address.
  const open = (id = 0, title = '') => void openWebPage(title, HtmlProtocolHelper.getHealthSchoolVideoDetail(id, title)).then(onClosed);
  return (
    <div>
      {videos.map((video) => (
        <button key={video.id} type="button" className="video-item" onClick={() => open(video.id, video.title)}>
          <span className="video-cover">
            {WidgetImage.getImageRect(8, W(188), video.cover ?? '', '100%')}
            <span className="video-badge">{WidgetImage.asset('images/common_video_start_icon.png', { width: W(45), height: W(45) })}</span>
            <strong>{video.title}</strong>
          </span>
          <Counters item={video} />
        </button>
      ))}
    </div>
  );
}
