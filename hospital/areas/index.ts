import type { Hospital } from '../Hospital';
import { certification } from './certification';
import { contracts } from './contracts';
import { home } from './home';
import { patients } from './patients';
import { signIn } from './sign_in';
import { storage } from './storage';

/** Each area opens its operations, sockets and pages. */
export const areas: ((hospital: Hospital) => void)[] = [certification, contracts, home, patients, signIn, storage];
