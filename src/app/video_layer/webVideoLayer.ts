import { provideWebChannel } from '@/platform/MethodChannel';
import { isPhone } from '@/platform/platform';
import { notifyCall, VideoRoom, type RoomRequest } from './VideoRoom';

let room: VideoRoom | undefined;

/**
 * Plays the phone's video layer in a browser: it answers the same messages, and shows the doctor's own camera and how
 * long the call has lasted.
 */
export function provideVideoLayer(): void {
  if (isPhone) return;
  const channel = { invoke: answer };
  provideWebChannel('bridge', channel);
  provideWebChannel('meeting', channel);
}

function answer(method: string, argument: unknown): unknown {
  switch (method) {
    case 'init':
    case 'initVideoEnv':
      return null;
    case 'startVideoCall':
    case 'startEnterMeeting':
      room?.quit();
      room = new VideoRoom(JSON.parse(String(argument)) as RoomRequest);
      return 'success';
    case 'closeVideoCall':
      if (room?.isOpen) room.end();
      else notifyCall('gone');
      return null;
    case 'quitMeeting':
      room?.quit();
      return null;
    default:
      throw new Error(`the browser can't do "${method}"`);
  }
}
