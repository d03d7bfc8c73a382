import { settings } from '@/core/settings';
import { launchUrl } from '@/platform/launchUrl';
import type { SpecialTextEditingController } from './SpecialTextEditingController';

const subject = 'Nuvarel';

/** What the app adds to the phone's own menu of a selected text, which cuts, copies and pastes. */
export function MyTextSelectionControls({ controller }: { controller: SpecialTextEditingController }) {
  const like = () => {
    launchUrl(`mailto:${settings.feedbackMail}?subject=${subject}&body=${encodeURIComponent(controller.text)}`);
    controller.select(0);
  };
  return (
    <button type="button" className="text-selection-like" onMouseDown={(event) => event.preventDefault()} onClick={like}>
      Like
    </button>
  );
}
