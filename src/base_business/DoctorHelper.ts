import * as doctorProfile from './doctor_profile/doctorProfile';
import * as menus from './menus/menus';
import * as signing from './signing/signing';

/** What the features ask about the signed-in doctor, the menus that his hospital offers, and the signing service. */
export const DoctorHelper = { ...doctorProfile, ...menus, ...signing };
