/*
 * Lists the reminders of one kind and leads to the editor, for a new one or for the one tapped.
 * What differs between kinds, such as texts, editor and the request for the list, comes from
 * reminderKinds. The list is fetched again after each switch and after each visit to the editor
 * for a new reminder, so the cards show the server's state and not a guess.
 */
import { observer } from 'mobx-react-lite';
import { visitApi } from '@/api_repository';
import type { HospitalRemindModel } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { ReminderCard } from './ReminderCard';
import { reminderKinds, type ReminderKind } from './reminderKinds';
import '../follow-up.css';
import './reminders.css';

/** The doctor's reminders, each of which he can switch off and on again. */
export const ReminderList = observer(function ReminderList({ kind }: { kind: ReminderKind }) {
  const { title, addText, textSize, editor, list } = reminderKinds[kind];
  const reminders = useRecordList(() => new RecordList<HospitalRemindModel>(list), { loading: true });
  // Waits behind the overlay; the result isn't needed, as the list itself tells its observers.
  const load = () => void overlay.during(reminders.refresh());

  const toggle = async (id: number, isOn: boolean) => {
    // The server takes 1 for on and 0 for off, the same numbers that the card reads from enable.
    await ask(() => visitApi.inHosSwitch(id, isOn ? 1 : 0), { loading: true });
    // Also after a failure: the switch may have reached the server all the same.
    await overlay.during(reminders.reload());
  };
  const add = async () => {
    // The list is loaded once the push is over, whether or not a reminder was saved. The id of 0
    // is not read for a new one.
    await nav.push(editor, { isEdit: true, id: 0 });
    load();
  };
  // Has its own button for adding. The one at the bottom is therefore left out while the list is
  // empty, so that there is one and not two.
  const empty = (
    <div className="no-reminders">
      <PageCommonEmpty />
      {CommonButton.borderButton(() => void add(), addText)}
    </div>
  );
  return (
    <div className="page">
      {NvrAppBar.titleAppbar(title)}
      <PagedListView list={reminders} placeholder={reminders.isEmpty ? empty : undefined}>
        {(reminder) => (
          <ReminderCard
            key={reminder.id}
            title={title}
            textSize={textSize}
            reminder={reminder}
            onToggle={(isOn) => void toggle(reminder.id, isOn)}
            onTap={() => void nav.push(editor, { isEdit: false, id: reminder.id })}
          />
        )}
      </PagedListView>
      {!reminders.isEmpty && CommonButton.bottomButton(() => void add(), { title: addText })}
    </div>
  );
});
