/*
 * Describes a patient's measurements of blood glucose, blood pressure, heart rate and weight, and
 * the pages of their examination reports. Each kind of measurement has one record that is reused
 * in its paged history and in the combined record of latest values, so a change to its fields
 * reaches all these answers. The history pages require their list, but the answer around them may
 * still lack the page.
 */
import { double, int, list, record, required, text } from '@/core/records';
import { answer, fullPage, page } from './envelopes';
import { ReportModel } from './examinations';

// In all measurements `result`, `highResult` and `lowResult` are the server's judgement: 0 low, 1 normal, 2 high.

export class BloodGlucoseListRespModel extends record({
  id: required(int),
  num: required(double),
  /** 0: fasting; otherwise two hours after a meal. */
  timeInterval: required(int),
  recordTime: required(int),
  source: required(text),
  result: required(int),
}) {}

export class BloodGlucoseListContentModel extends fullPage(BloodGlucoseListRespModel) {}
export class PatientBloodGlucoseListModel extends answer(BloodGlucoseListContentModel) {}
/**
 * Recent values come as a bare list, so items stand at `data` and not at `data.data`, there is no
 * `total`, and the list may be missing.
 */
export class PatientBloodGlucoseRecentModel extends answer(list(BloodGlucoseListRespModel)) {}

/**
 * The upper and lower values are judged separately: `highResult` 2 with `lowResult` 1 means a high
 * upper and a normal lower value. The overall `result` arrives as its own field and is not derived
 * here.
 */
export class BloodPressureListRespModel extends record({
  id: required(int),
  high: required(int),
  low: required(int),
  recordTime: required(int),
  source: required(text),
  result: required(int),
  highResult: required(int),
  lowResult: required(int),
}) {}

export class BloodPressureListContentModel extends fullPage(BloodPressureListRespModel) {}
export class PatientBloodPressureListModel extends answer(BloodPressureListContentModel) {}
export class PatientBloodPressureRecentModel extends answer(list(BloodPressureListRespModel)) {}

export class HeartRateListRespModel extends record({
  id: required(int),
  rate: required(int),
  result: required(int),
  recordTime: required(int),
  source: required(text),
}) {}

export class HeartRateListContentModel extends fullPage(HeartRateListRespModel) {}
export class PatientHeartRateListModel extends answer(HeartRateListContentModel) {}
export class PatientHeartRateRecentModel extends answer(list(HeartRateListRespModel)) {}

/** Height in centimetres, weight in kilograms, both whole. */
export class WeightListRespModel extends record({
  id: required(int),
  height: required(int),
  weight: required(int),
  bmi: required(double),
  result: required(int),
  recordTime: required(int),
  source: required(text),
}) {}

export class WeightListContentModel extends fullPage(WeightListRespModel) {}
/**
 * Weight has no answer with a bare recent list as the other kinds do; its latest value comes with
 * the combined record below.
 */
export class PatientWeightListModel extends answer(WeightListContentModel) {}

/** The latest measurement of each kind; none where the patient never measured it. */
export class PatientRecentHealthContentModel extends record({
  bloodGlucoseListResp: BloodGlucoseListRespModel,
  bloodPressureListResp: BloodPressureListRespModel,
  weightListResp: WeightListRespModel,
  heartRateListResp: HeartRateListRespModel,
}) {}

export class PatientRecentHealthModel extends answer(PatientRecentHealthContentModel) {}

/**
 * Unlike the measurement pages above, this page may come without its list, even though `total` is
 * required.
 */
export class PatientReportListParent extends page(ReportModel) {}
export class PatientReportListModel extends answer(PatientReportListParent) {}
