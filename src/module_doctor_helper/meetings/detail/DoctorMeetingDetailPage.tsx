/*
 * Shows one meeting and takes the doctor's opinion on it. The bloc loads the meeting and sends the
 * opinion, the room leads into the call, and the draft keeps the typed words until the server has
 * them. Whether a meeting is there and how the newest answer ended decide between content, loading
 * box, retry and empty page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { useOwned } from '@/core/bloc';
import { LoadingBox } from '@/core/overlay';
import { NvrAppBar, RefreshList, TextEditingController } from '@/ui_kit';
import { DoctorMeetingDetailBloc, opinionIn } from './DoctorMeetingDetailBloc';
import { MeetingActions } from './MeetingActions';
import { MeetingFacts } from './MeetingFacts';
import { MeetingRoom } from './MeetingRoom';
import { MeetingStatusHeader } from './MeetingStatusHeader';
import { OpinionCard } from './OpinionCard';
import './meeting-detail.css';

const toWrite = 'WAIT_WRITE';

export const DoctorMeetingDetailPage = observer(function DoctorMeetingDetailPage({ meetingId }: { meetingId: number }) {
  const bloc = useOwned(() => new DoctorMeetingDetailBloc(meetingId));
  const room = useOwned(() => new MeetingRoom(bloc));
  const { form: opinion, leave, forget } = useDraft({ of: `opinion on meeting ${meetingId}`, create: () => new TextEditingController() });
  // void drops the promise, since React takes what an effect returns for its clean-up function.
  useEffect(() => void bloc.load(), [bloc]);

  const { data: meeting, status } = bloc;
  // Stays falsy while the meeting waits for opinions, so the draft isn't compared with the
  // server's words before that is over.
  const given = meeting && meeting.status !== toWrite && opinionIn(meeting);
  // Trimmed on both sides: "rest " in the draft matches "rest" on the server. Words that differ
  // keep the opinion card on the page.
  const isGiven = !!given && given.trim() === opinion.text.trim();
  // It may have arrived though nobody could tell.
  useEffect(() => void (isGiven && forget()), [isGiven, forget]);
  const submit = async (text: string) => {
    // A failed sending keeps the draft.
    if (await bloc.giveOpinion(text)) forget();
  };

  return (
    <div className="page meeting-detail">
      {NvrAppBar.getTitleAppBarNormal({ title: '会诊详情', onBackClickCallback: leave })}
      <RefreshList list={{ refresh: bloc.load }}>
        {meeting && (
          <>
            <MeetingStatusHeader meeting={meeting} />
            {(meeting.status === toWrite || (given && opinion.text && !isGiven)) && (
              <OpinionCard isSponsor={!!meeting.owned} opinion={opinion} given={given || undefined} onSubmit={(text) => void submit(text)} />
            )}
            <MeetingFacts meeting={meeting} />
            <MeetingActions bloc={bloc} meeting={meeting} onEnter={() => void room.enter()} />
          </>
        )}
        {status === 'initial' && <LoadingBox isLate />}
        {!meeting && status === 'failed' && <PageCommonRetry onRetry={() => void bloc.load()} />}
        {!meeting && status === 'answered' && <PageCommonEmpty />}
      </RefreshList>
    </div>
  );
});
