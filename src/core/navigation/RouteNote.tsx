import { observer } from 'mobx-react-lite';
import { useRoute } from './RouteContext';

/** What has to be said of the page as a whole. Title bars bring it along; a dialog has it above itself. */
export const RouteNote = observer(function RouteNote() {
  const { note } = useRoute();
  return note ? <aside className="route-note">{note}</aside> : null;
});
