import type { Hospital } from '../Hospital';
import { announcements } from './announcements';
import { academicCentre } from './academic_centre';
import { addresses } from './addresses';
import { articles } from './articles';
import { applyOrders } from './apply_orders';
import { businessCards } from './business_cards';
import { calls } from './calls';
import { certification } from './certification';
import { chat } from './chat';
import { chatPhrases } from './chat_phrases';
import { chatCards } from './chat_cards';
import { contracts } from './contracts';
import { documents } from './documents';
import { drugPurchases } from './drug_purchases';
import { drugs } from './drugs';
import { examinations } from './examinations';
import { feedback } from './feedback';
import { followUps } from './follow_ups';
import { films } from './films';
import { forms } from './forms';
import { help } from './help';
import { home } from './home';
import { interpretations } from './interpretations';
import { managementPlans } from './management_plans';
import { marketing } from './marketing';
import { measurements } from './measurements';
import { medicalRecordPapers } from './medical_record_papers';
import { medicalRecords } from './medical_records';
import { meetingActions } from './meeting_actions';
import { meetingPapers } from './meeting_papers';
import { meetings } from './meetings';
import { operationLog } from './operation_log';
import { orders } from './orders';
import { patientGroups } from './patient_groups';
import { patientRecords } from './patient_records';
import { patients } from './patients';
import { phones } from './phones';
import { prescriptionPages } from './prescription_pages';
import { prescriptionPapers } from './prescription_papers';
import { prescriptionTemplates } from './prescription_templates';
import { prescriptions } from './prescriptions';
import { reading } from './reading';
import { reports } from './reports';
import { reminders } from './reminders';
import { schedules } from './schedules';
import { scoreMall } from './score_mall';
import { services } from './services';
import { signIn } from './sign_in';
import { signing } from './signing';
import { storage } from './storage';
import { teams } from './teams';
import { tasks } from './tasks';
import { tenants } from './tenants';
import { wallet } from './wallet';

/** Each area opens its operations, sockets and pages. */
export const areas: ((hospital: Hospital) => void)[] = [
  announcements,
  academicCentre,
  addresses,
  articles,
  applyOrders,
  businessCards,
  calls,
  certification,
  chat,
  chatPhrases,
  chatCards,
  contracts,
  documents,
  drugPurchases,
  drugs,
  examinations,
  feedback,
  followUps,
  films,
  forms,
  help,
  home,
  interpretations,
  managementPlans,
  marketing,
  measurements,
  medicalRecordPapers,
  medicalRecords,
  meetingActions,
  meetingPapers,
  meetings,
  operationLog,
  orders,
  patientGroups,
  patientRecords,
  patients,
  phones,
  prescriptionPages,
  prescriptionPapers,
  prescriptionTemplates,
  prescriptions,
  reading,
  reports,
  reminders,
  schedules,
  scoreMall,
  services,
  signIn,
  signing,
  storage,
  teams,
  tasks,
  tenants,
  wallet,
];
