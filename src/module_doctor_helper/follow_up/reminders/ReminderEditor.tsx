/*
 * Shows a page for one kind of reminder, either to write a new one or to read a saved one. Both
 * ways end in ReminderFields with a HospitalRemindController: the new one comes from a draft, the
 * saved one is built from the server's answer and fixed.
 */
import { visitApi } from '@/api_repository';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { turnTo } from '@/base_business/forms/drafts/turnTo';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { HospitalRemindController } from './HospitalRemindController';
import { ReminderFields } from './ReminderFields';
import { reminderKinds, type ReminderKind } from './reminderKinds';
import '../follow-up.css';
import './reminders.css';

export interface ReminderArguments {
  /** A new one. False: the saved reminder of that id, only to be read. */
  isEdit: boolean;
  /**
   * Read only for a saved reminder; a new one has none yet.
   */
  id: number;
}

export const ReminderEditor = ({ kind, isEdit, id }: ReminderArguments & { kind: ReminderKind }) => (
  <div className="page">
    {NvrAppBar.titleAppbar(reminderKinds[kind].title, { leftCallback: () => nav.back() })}
    {isEdit ? <NewReminder kind={kind} /> : <SavedReminder id={id} />}
  </div>
);

function NewReminder({ kind }: { kind: ReminderKind }) {
  // The name holds the kind, so drafts of different kinds are kept apart.
  const { form: reminder, finish, clear } = useDraft({ of: `${kind} reminder`, create: () => new HospitalRemindController() });
  const save = async () => {
    // The draft is finished only once the server has the reminder. After a complaint or a failure
    // the page stays as it is, to be corrected or sent again.
    if (await reminder.addRemind(kind)) finish();
  };
  return (
    <main className="page-cards">
      <ReminderFields reminder={reminder} mayTurnTo={(patient) => turnTo(patient, reminder, clear)} />
      <div className="reminder-save">{CommonButton.singleConfirmButton(() => void save())}</div>
    </main>
  );
}

/**
 * Fetches the reminder by its id and shows the empty page if the answer holds no data. There is no
 * save button, and isFixed keeps the fields from being changed.
 */
function SavedReminder({ id }: { id: number }) {
  const saved = useOwned(() => new AnswerCubit(() => visitApi.inHosDetail(id)));
  return (
    <AnswerView cubit={saved}>
      {({ data }) =>
        data ? (
          <main className="page-cards">
            <ReminderFields reminder={new HospitalRemindController(data)} isFixed />
          </main>
        ) : (
          <PageCommonEmpty />
        )
      }
    </AnswerView>
  );
}
