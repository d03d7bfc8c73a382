/*
 * Shows the patient's name and a waiting text while the controller places the call. The controller
 * gets the route so that it can close the page itself, for instance after a refusal; after the
 * cancel button it does so two seconds later.
 */
import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';
import { useBackHandler, useRoute } from '@/core/navigation';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit';
import { VideoCallingController, type VideoCallingArguments } from './VideoCallingController';
import './calls.css';

/** Waits for the patient to answer; the call itself covers it. */
export function VideoCallingPage(call: VideoCallingArguments) {
  const route = useRoute();
  const controller = useOwned(() => new VideoCallingController(call, route));
  // Placing a call is a side effect, so it waits for the effect instead of running during a
  // render.
  useEffect(() => controller.start(), [controller]);
  // Only the button ends a call.
  useBackHandler(() => true);

  return (
    <main className="calling-page">
      <div className="calling-page-patient">
        <span className="calling-page-portrait">{WidgetImage.asset('images/im_patient_default_icon.png', { width: W(96), height: W(96) })}</span>
        <h1>{call.orderItemEntity.patientName}</h1>
        <p role="status">正在等待对方接收邀请</p>
      </div>
      <button type="button" className="calling-page-cancel" onClick={() => controller.cancel()}>
        {WidgetImage.asset('images/video_call_cancel_icon.png', { width: W(64), height: W(64) })}
        取消
      </button>
    </main>
  );
}
