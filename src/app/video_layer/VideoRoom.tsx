import { action, makeObservable, observable } from 'mobx';
import { lazyComponent } from '@/core/lazyComponent';
import { nav, type Route } from '@/core/navigation';
import { receiveCall } from '@/platform/MethodChannel';

const VideoRoomPage = lazyComponent(async () => (await import('./VideoRoomPage')).VideoRoomPage);

/** What the app hands over, of a call or of a meeting. */
export interface RoomRequest {
  /** 1 voice, 2 video; a meeting names none. */
  type?: number;
  room_id: string;
  /** Who is called; in a meeting the doctor himself. */
  user_name: string;
}

const states = { hungUp: 1, gone: 2, running: 4 };

export function notifyCall(state: keyof typeof states, seconds = 0): void {
  const argument = JSON.stringify({ state: states[state], call_time: seconds });
  receiveCall({ channel: 'bridge', method: 'videoCallNotify', argument });
}

/** The page that waited for the patient leaves after two seconds; this one covers it until then. */
const farewellMs = 2300;

/** A call or a meeting that the doctor is in. */
export class VideoRoom {
  seconds = 0;
  isOver = false;
  readonly #since = Date.now();
  readonly #timer = setInterval(() => this.tick(), 1000);
  readonly #route: Route;

  constructor(readonly request: RoomRequest) {
    makeObservable<this, 'tick' | 'finish'>(this, { seconds: observable, isOver: observable, tick: action, finish: action });
    this.#route = nav.openPage(() => <VideoRoomPage room={this} />, { name: '', closesOnBack: false });
    void this.#route.result.then(() => {
      clearInterval(this.#timer);
      // A link that cleared the pages took this one along.
      if (!this.isMeeting && !this.isOver) notifyCall('hungUp', this.seconds);
    });
  }

  get isMeeting(): boolean {
    return this.request.type === undefined;
  }

  get isOpen(): boolean {
    return this.#route.isOpen;
  }

  private tick(): void {
    this.seconds = Math.floor((Date.now() - this.#since) / 1000);
    // Nobody waits to hear of a meeting.
    if (!this.isMeeting) notifyCall('running', this.seconds);
  }

  /** The doctor ends it. */
  hangUp(): void {
    if (this.isOver) return;
    if (this.isMeeting) {
      this.quit();
      return;
    }
    notifyCall('hungUp', this.seconds);
    this.end();
  }

  /** The other side has ended it. */
  end(): void {
    if (this.isOver) return;
    this.finish();
    notifyCall('gone', this.seconds);
    setTimeout(this.#route.close, farewellMs);
  }

  private finish(): void {
    clearInterval(this.#timer);
    this.isOver = true;
  }

  /** Leaves without a word, as after a sign-out. */
  quit(): void {
    this.finish();
    this.#route.close();
  }
}
