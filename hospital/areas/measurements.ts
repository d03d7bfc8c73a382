/*
 * Shows what a patient has measured, with findPatient() standing before every read. One table
 * drives the routes: each kind gets a paged list, and a kind with a third entry gets its past week
 * too. The stored lists must run newest first, because getHealthMonitor takes the first value as
 * the latest.
 */
import type { Measure } from '../data/measurements';
import { cutPage, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findPatient } from './patients';

const week = 7 * 24 * 60 * 60 * 1000;

/** What patients measure at home: the latest value of each kind, the past week, and everything page by page. */
export function measurements(hospital: Hospital): void {
  const { api, data } = hospital;
  const keys = ['patientId'];
  const measuredBy = (call: Call) => data.measurements.of(findPatient(hospital, call, call.values.patientId));

  const lists: [measure: Measure, list: string, ofWeek?: string][] = [
    ['bloodGlucose', 'getBloodGlucoseList', 'getBGByWeekData'],
    ['bloodPressure', 'getBloodPressureList', 'getBPByWeekData'],
    ['heartRate', 'getHeartRateList', 'getHRByWeekData'],
    ['weight', 'getWeightList'],
  ];
  for (const [measure, list, ofWeek] of lists) {
    api.get(`patient/${list}`, { keys: [...keys, 'pageNo', 'pageSize'] }, (call) => cutPage<unknown>(measuredBy(call)[measure], call.values));
    if (!ofWeek) continue;
    // filter() makes a new array, so reverse() leaves the stored order alone; the week comes out
    // oldest first.
    api.get(`patient/${ofWeek}`, { keys }, (call) => measuredBy(call)[measure].filter(({ recordTime }) => recordTime > Date.now() - week).reverse());
  }

  api.get('patient/getHealthMonitor', { keys }, (call) => {
    // A kind never measured has an empty list, and its first element is undefined.
    const { bloodGlucose, bloodPressure, weight, heartRate } = measuredBy(call);
    return {
      bloodGlucoseListResp: bloodGlucose[0],
      bloodPressureListResp: bloodPressure[0],
      weightListResp: weight[0],
      heartRateListResp: heartRate[0],
    };
  });
}
