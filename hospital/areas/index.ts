import type { Hospital } from '../Hospital';
import { contracts } from './contracts';

/** Each area opens its operations, sockets and pages. */
export const areas: ((hospital: Hospital) => void)[] = [contracts];
