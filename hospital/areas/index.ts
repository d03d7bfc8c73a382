import type { Hospital } from '../Hospital';
import { certification } from './certification';
import { contracts } from './contracts';
import { patients } from './patients';
import { signIn } from './sign_in';

/** Each area opens its operations, sockets and pages. */
export const areas: ((hospital: Hospital) => void)[] = [certification, contracts, patients, signIn];
