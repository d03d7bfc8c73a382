/*
 * Shows the speaker's own picture when its address passes as a URL, and otherwise a bundled image
 * for his type, both at the same size.
 */
import { ConfigGlobal } from '@/core/config';
import { W } from '@/core/screen';
import { RegExpUtil } from '@/core/utils/RegExpUtil';
import { WidgetImage } from '@/ui_kit';
import { useChat } from '../page/useChat';

/** `patient` is the other party, whoever that is. */
export type AvatarType = 'patient' | 'doctor' | 'robot';

const size = W(40);
const substitutes = {
  patient: 'images/im_patient_default_icon.png',
  doctor: 'images/page_home_head_icon_default.png',
  robot: 'images/im_avatar_robot.png',
};

export function Avatar({ type }: { type: AvatarType }) {
  const { order } = useChat();
  const addresses = { patient: order.pharmacistPic ?? '', doctor: ConfigGlobal.currentUser?.avatar ?? '', robot: '' };
  if (RegExpUtil.isUrl(addresses[type])) return WidgetImage.getImageCircle(addresses[type], size);
  // The span clips the bundled image to a circle, and `flex: 'none'` keeps it from shrinking
  // beside a wide message.
  return (
    <span style={{ flex: 'none', width: size, height: size, overflow: 'hidden', borderRadius: '50%' }}>
      {WidgetImage.asset(substitutes[type], { width: size, height: size })}
    </span>
  );
}
