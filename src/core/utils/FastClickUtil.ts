import { TimeUtil } from './TimeUtil';

const quietMs = 800;
let lastAccepted = -Infinity;

/** One guard against hasty taps for the whole app: a refused tap doesn't lengthen the pause. */
export class FastClickUtil {
  /** True when the tap comes too soon and nothing should happen. */
  static fastClick(): boolean {
    const now = TimeUtil.currentTimeMillis();
    if (now - lastAccepted < quietMs) return true;
    lastAccepted = now;
    return false;
  }
}
