/*
 * Maps route names to the four pages of health records, with each page behind a dynamic import so
 * that its code can load separately.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

/**
 * The cast checks nothing at run time, so whoever opens one of these routes must pass an object
 * with a numeric patientId.
 */
const toProps = (args: unknown) => args as { patientId: number };

/** The patient's page opens them directly, so they stand under the names of their components. */
export const healthDataRoutes: RouteTable = {
  PagePatientBloodGlucoseList: lazyPage(
    async () => (await import('./blood_glucose/PagePatientBloodGlucoseList')).PagePatientBloodGlucoseList,
    toProps,
  ),
  PagePatientBloodPressureList: lazyPage(
    async () => (await import('./blood_pressure/PagePatientBloodPressureList')).PagePatientBloodPressureList,
    toProps,
  ),
  PagePatientHeartRateList: lazyPage(async () => (await import('./heart_rate/PagePatientHeartRateList')).PagePatientHeartRateList, toProps),
  PagePatientWeightList: lazyPage(async () => (await import('./weight/PagePatientWeightList')).PagePatientWeightList, toProps),
};
