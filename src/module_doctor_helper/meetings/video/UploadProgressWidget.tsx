/*
 * Takes a film from the doctor's device to the meeting in two steps: `pick` uploads it to the
 * storage, then `submit` gives its address to the meeting. What the sheet shows follows from the
 * `VideoUpload` draft: a ring while `progress` is set, otherwise the finished view if there is an
 * `uploadUrl`, otherwise the choice of a file. `progress` is asked first, so uploading again shows
 * the ring although an older address is still there. If that upload brings no address, the older
 * film is offered again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';
import { apiClientMeeting } from '@/api_repository';
import { PickerSheet } from '@/base_business/page_parts/date_pickers/PickerSheet';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { ask } from '@/core/ask';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { pickFiles } from '@/platform/filePicker';
import { CommonButton, WidgetImage } from '@/ui_kit';
import { VideoUpload } from './VideoUpload';
import './video.css';

interface Props {
  meetingId: number;
  onReported: () => void;
}

/** The sheet in which a film is chosen, uploaded and handed in. Closing it breaks an upload off. */
export const UploadProgressWidget = observer(function UploadProgressWidget({ meetingId, onReported }: Props) {
  const sheet = useRoute();
  // Closing the sheet doesn't cost the doctor a film that has arrived.
  const { form: upload, finish } = useDraft({ of: `film of meeting ${meetingId}`, create: () => new VideoUpload(), isKeptSilently: true });
  // Aborts the transfer when the sheet goes away; an address that has already arrived is left as
  // it is.
  useEffect(() => () => upload.close(), [upload]);
  const { progress, uploadUrl } = upload;

  const pick = async () => {
    overlay.settle();
    const [film] = await pickFiles({ accept: 'video/*' });
    // The choice may be empty, or the sheet may have been closed while the picker was open. The
    // cleanup above has then already run, and nothing would break off an upload that started now.
    if (film && sheet.isOpen) void upload.upload(film);
  };
  /** The sheet stays with the film until the meeting has it: a second attempt needn't upload it again. */
  const submit = async () => {
    if (await ask(() => apiClientMeeting.uploadVideo(meetingId, uploadUrl), { loading: '正在更新....' })) {
      finish();
    }
    // Runs after a failed attempt too, so the callback must not take it for success.
    onReported();
  };

  return (
    <PickerSheet title="上传视频" className="video-upload">
      {progress !== undefined ? (
        <>
          <ProgressRing progress={progress} />
          <div className="video-upload-cancel">
            {CommonButton.borderButton(() => sheet.close(), '取消', { color: 'var(--line)', textColor: 'var(--text)' })}
          </div>
        </>
      ) : uploadUrl ? (
        <>
          <Disc className="video-upload-done">{WidgetImage.asset('images/common_done_green.png')}</Disc>
          {CommonButton.bottomTwoButton(() => void pick(), () => void submit(), { leftTitle: '重新上传' })}
        </>
      ) : (
        <>
          <button type="button" className="video-upload-choice" onClick={() => void pick()}>
            {WidgetImage.asset('images/add_medicine_icon.png')}
            <strong>选择视频</strong>
            <small>上传单个文件最大2G</small>
          </button>
          {CommonButton.bottomTwoButton(() => sheet.close(), () => undefined)}
        </>
      )}
    </PickerSheet>
  );
});

const Disc = ({ className, children }: { className: string; children: ReactNode }) => (
  <div className={`video-upload-disc ${className}`}>{children}</div>
);

/**
 * `pathLength` sets the circle's length to 100, so a dash is measured in percent: "50.00" draws
 * half the ring, and the gap of 100 covers the rest.
 */
function ProgressRing({ progress }: { progress: string }) {
  return (
    <Disc className="video-upload-ring">
      <svg viewBox="0 0 176 176" role="progressbar" aria-label="视频上传" aria-valuenow={Number(progress)}>
        <circle cx="88" cy="88" r="82" />
        <circle cx="88" cy="88" r="82" pathLength="100" strokeDasharray={`${progress} 100`} />
      </svg>
      <strong>{progress}%</strong>
      <small>视频上传中...</small>
    </Disc>
  );
}
