import * as doctorProfile from './doctor/profile/doctorProfile';
import * as menus from './doctor/menus/menus';
import * as signing from './web/signing/signing';

/** What the features ask about the signed-in doctor, the menus that his hospital offers, and the signing service. */
export const DoctorHelper = { ...doctorProfile, ...menus, ...signing };
