/*
 * Draws the buttons at the foot of a meeting and ties them to what they do. meetingButtons decides
 * from the meeting which ones appear and in which order; looks supplies the drawing and the
 * action. Actions that need a reason go through askForReason to the bloc, while the others start
 * at the tap or open a dialog or page of their own.
 */
import type { ReactElement } from 'react';
import type { MeetingDoctorDetailBodyModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { CommonButton, ToastUtil } from '@/ui_kit';
import { VideoUploader } from '../video/VideoUploader';
import { askForReason } from './askForReason';
import type { DoctorMeetingDetailBloc } from './DoctorMeetingDetailBloc';
import { meetingButtons, type MeetingButton } from './meetingButtons';

interface Props {
  bloc: DoctorMeetingDetailBloc;
  meeting: MeetingDoctorDetailBodyModel;
  onEnter: () => void;
}

const green = (text: string, onTap: () => void) => CommonButton.singleConfirmButton(onTap, { text });
const red = (text: string, onTap: () => void) => CommonButton.borderButton(onTap, text, { color: 'var(--line)', textColor: 'var(--red)' });

export function MeetingActions({ bloc, meeting, onEnter }: Props) {
  const about = `meeting ${meeting.id}`;
  // The Record type demands an entry for each MeetingButton, so a new button can't be forgotten.
  // The entries are functions so that only the buttons shown are built.
  const looks: Record<MeetingButton, () => ReactElement> = {
    enter: () => green('进入会议', onEnter),
    cancel: () => red('取消会诊', () => askForReason(`cancelling ${about}`, bloc.mainDoctorCancel)),
    end: () => red('结束会诊', () => void bloc.mainDoctorEnd()),
    accept: () => green('接受会诊', () => void bloc.otherDoctorAccept()),
    refuse: () => red('拒绝会诊', () => askForReason(`refusing ${about}`, bloc.otherDoctorRefuse)),
    withdraw: () => red('取消会诊', () => askForReason(`withdrawing from ${about}`, bloc.otherDoctorCancel)),
    video: () => <VideoButton meeting={meeting} onUploaded={() => void bloc.load()} />,
    advice: () => green('查看诊疗意见书', () => openAdvice(meeting)),
  };
  const buttons = meetingButtons(meeting);
  if (buttons.length === 0) return null;
  return (
    <footer className="meeting-actions">
      {buttons.map((button) => (
        <div key={button}>{looks[button]()}</div>
      ))}
    </footer>
  );
}

/** The server keeps a picture of the document beside it. */
function openAdvice({ proposalPdf }: MeetingDoctorDetailBodyModel): void {
  // Only a .pdf at the very end is exchanged, in capitals or not: "a/12.PDF" opens "a/12.png".
  if (proposalPdf) void nav.push('/pageMeetingAdviceMain', { title: '诊疗意见书', url: proposalPdf.replace(/\.pdf$/i, '.png') });
  else ToastUtil.show('未生成，请稍后查看');
}

interface VideoProps {
  meeting: MeetingDoctorDetailBodyModel;
  onUploaded: () => void;
}

function VideoButton({ meeting, onUploaded }: VideoProps) {
  const { id = 0, owned, videoUrl, hzType } = meeting;
  const isOnline = hzType === 'ONLINE';
  // Only the sponsor uploads, and only while a meeting that isn't online has no video; once
  // videoUrl is there the same button plays it.
  const canUpload = owned && !isOnline && !videoUrl;
  const openVideo = () => {
    if (videoUrl) void nav.push('/videoPlayer', videoUrl);
    else ToastUtil.show(isOnline ? '视频制作中' : '邀请医生未上传');
  };
  const onTap = canUpload ? () => void VideoUploader.showUploadDialog(id, onUploaded) : openVideo;
  return CommonButton.borderButton(onTap, canUpload ? '上传视频' : '查看会诊视频', { color: 'var(--line)', textColor: 'var(--green)' });
}
