/*
 * Plays one film with the browser's own controls, and shows a loading box until its metadata is
 * there or a retry page when it fails.
 */
import { useState } from 'react';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { LoadingBox } from '@/core/overlay/LoadingBox';
import { settings } from '@/core/settings';
import { NvrAppBar } from '@/ui_kit';
import { rewind, rewindAtEnd } from './filmEnds';
import './video.css';

type Status = 'loading' | 'ready' | 'failed';

/** Plays a meeting's film; it stands still at its beginning until the doctor starts it. */
export function NvrVideoPlayer({ url }: { url: string }) {
  // Failing takes the video element out of the page, and a retry mounts a fresh one, which loads
  // the source again.
  const [status, setStatus] = useState<Status>('loading');
  return (
    <div className="video-page">
      {NvrAppBar.titleAppbar('播放视频')}
      <main>
        {status === 'failed' ? (
          <PageCommonRetry onRetry={() => setStatus('loading')} />
        ) : (
          <video
            src={url || settings.sampleVideo}
            controls
            playsInline
            preload="auto"
            onLoadedMetadata={({ currentTarget }) => {
              // The length is known only from the metadata on, and `rewind` needs it: a film of 10
              // seconds starts at 0.9 and goes back there on reaching 9.1, while one of 1.5
              // seconds starts at 0.
              rewind(currentTarget);
              setStatus('ready');
            }}
            onTimeUpdate={({ currentTarget }) => rewindAtEnd(currentTarget)}
            onError={() => setStatus('failed')}
          />
        )}
        {status === 'loading' && <LoadingBox text="加载中......" />}
      </main>
    </div>
  );
}
