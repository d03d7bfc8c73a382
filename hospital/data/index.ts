/*
 * Builds the hospital's data by calling the areas' factories and constructors and joining the
 * results in one object. What others depend on is made first and handed on: patients lead to
 * reports and orders, orders to prescriptions and records, and these to the chat rooms. The rest
 * is made inside the returned object, from top to bottom. Several areas hold the same arrays and
 * objects, so a change made through one is seen by the others.
 */
import { createAnnouncements } from './announcements';
import { createAcademicCentre } from './academicCentre';
import { createAddresses } from './addresses';
import { createArticles } from './articles';
import { createApplyOrders } from './applyOrders';
import { createCalls } from './calls';
import { Colleagues } from './colleagues';
import { createContracts } from './contracts';
import { createDiagnoses } from './diagnoses';
import { createDoctors } from './doctors';
import { createDrugs } from './drugs';
import { createMenus, Desks, type AppVersion } from './home';
import { Examinations } from './examinations';
import { createFeedback } from './feedback';
import { createFilledForms } from './forms';
import { createHelpTopics } from './helpTopics';
import { createFollowUps } from './followUps';
import { createPatientLabels } from './healthArchives';
import { createInstitutions } from './institutions';
import { Interpretations } from './interpretations';
import { Marketing } from './marketing';
import { Measurements } from './measurements';
import { createMedicalRecords } from './medicalRecords';
import { createMeetings } from './meetings';
import { createOrders } from './orders';
import { createManagementPlans } from './managementPlans';
import { Patients } from './patients';
import { createPatientGroups, type GroupMessage } from './patientGroups';
import { createPhones } from './phones';
import { createPhrases } from './phrases';
import { createPrescriptions } from './prescriptions';
import { createPrescriptionTemplates } from './prescriptionTemplates';
import { createProfiles } from './profiles';
import { createRegions } from './regions';
import { createReminders } from './reminders';
import { createReports } from './reports';
import { createRooms } from './rooms';
import { createSchedules } from './schedules';
import { createSignIn, createTenantBusinessTypes } from './signIn';
import { createSigning } from './signing';
import { createStorage } from './storage';
import { createTeams } from './teams';
import { createTasks } from './tasks';
import { createWallet } from './wallet';

export type { Doctor } from './doctors';

/** Everything that the hospital knows. Each area adds its own part. */
export function createData() {
  // A second call builds a separate set of data, but the examination categories and the follow-up
  // forms are module constants and stay shared between calls.
  const doctors = createDoctors();
  const patients = new Patients();
  // This array is passed on twice, and Examinations adds its finished sample report at the front.
  // As it is constructed within the returned object, that report arrives after Interpretations has
  // been constructed.
  const reports = createReports(patients);
  const interpretations = new Interpretations(patients, reports);
  // Spreading makes a new array around the same order objects. A change to an interpretation's
  // order is seen in both lists, but an order added to one later does not appear in the other.
  const orders = [...createOrders(patients), ...interpretations.orders];
  const regions = createRegions();
  const addresses = createAddresses(regions);
  const colleagues = new Colleagues(doctors);
  // createFollowUps() looks up one drug here by its exact name and throws if it is gone.
  const drugs = createDrugs();
  const diagnoses = createDiagnoses();
  // Takes the joined list, so the orders for interpretations are in it too; the same holds for the
  // records and rooms below.
  const prescriptions = createPrescriptions(orders, drugs);
  const medicalRecords = createMedicalRecords(orders);
  // Needs the orders, prescriptions and records finished. createFollowUps() later posts the
  // messages of its running sample visit into these rooms, so it has to get this very object.
  const rooms = createRooms(orders, prescriptions, medicalRecords);
  return {
    doctors,
    colleagues,
    profiles: createProfiles(doctors),
    institutions: createInstitutions(),
    regions,
    addresses,
    contracts: createContracts(),
    patients,
    patientGroups: createPatientGroups(patients),
    groupMessages: [] as GroupMessage[],
    patientLabels: createPatientLabels(),
    measurements: new Measurements(),
    reports,
    interpretations,
    examinations: new Examinations(patients, reports),
    orders,
    rooms,
    followUps: createFollowUps(patients, drugs, rooms),
    reminders: createReminders(patients),
    drugs,
    prescriptions,
    applyOrders: createApplyOrders(patients, drugs, prescriptions),
    medicalRecords,
    meetings: createMeetings(patients),
    prescriptionTemplates: createPrescriptionTemplates(drugs),
    articles: createArticles(),
    marketing: new Marketing(),
    managementPlans: createManagementPlans(drugs, diagnoses),
    diagnoses,
    phones: createPhones(),
    phrases: createPhrases(),
    calls: createCalls(),
    announcements: createAnnouncements(),
    teams: createTeams(patients),
    menus: createMenus(),
    desks: new Desks(),
    newestVersion: null as AppVersion | null,
    signIn: createSignIn(),
    tenantBusinessTypes: createTenantBusinessTypes(),
    storage: createStorage(),
    tasks: createTasks(addresses),
    wallet: createWallet(patients),
    schedules: createSchedules(),
    signing: createSigning(),
    filledForms: createFilledForms(),
    academicCentre: createAcademicCentre(),
    helpTopics: createHelpTopics(),
    feedback: createFeedback(),
  };
}

/**
 * Follows from the returned object, so a new area there is typed at once. This is why the empty
 * groupMessages and the null newestVersion carry casts: without them their types would not tell
 * what may be stored later.
 */
export type HospitalData = ReturnType<typeof createData>;
