/*
 * Shows the online state as a switch in a dialog. A tap flips the picture, tells the opener and
 * closes the dialog; the close button leaves the state as it was.
 */
import { useState } from 'react';
import { useRoute } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';

interface Props {
  isOnline: boolean;
  onChange: () => void;
}

/** The sheet on which the doctor goes online or offline for his patients. */
export function OnLineStateDialog({ isOnline, onChange }: Props) {
  const route = useRoute();
  // The prop only sets the starting position. Later changes of isOnline don't move the switch, and
  // onChange carries no value, so the opener works out the new state itself.
  const [isOn, setOn] = useState(isOnline);
  const change = () => {
    setOn(!isOn);
    onChange();
    route.close();
  };
  return (
    <section className="home-online-sheet">
      <button type="button" className="home-online-close" aria-label="关闭" onClick={() => route.close()}>
        {WidgetImage.asset('images/common_close_black_icon.png')}
      </button>
      <div className="home-online-row">
        <span>在线状态</span>
        <button type="button" role="switch" aria-checked={isOn} aria-label="在线状态" onClick={change}>
          {WidgetImage.asset(isOn ? 'images/home_online_switch.png' : 'images/home_offline_switch.png')}
          {isOn ? '在线' : '离线'}
        </button>
      </div>
    </section>
  );
}
