/** The number is the one that the server knows the kind by. */
export enum PrescriptionType {
  western_medicine = 1,
  chinese_medicine = 2,
  injection_medicine = 3,
  western_chinese_medicine = 4,
}

/** What a page shows. The order is binding: some pages choose their reaction by position. */
export enum PageCommonStatus {
  initial,
  loading,
  completed,
  error,
  empty,
  /** The loading indicator stands over the page, which keeps its data. */
  showLoading,
}

export enum Status {
  initial,
  loading,
  completed,
  error,
}

export enum OrderTabStatus {
  tabCreate,
  tabProcessing,
  tabComplete,
  tabAll,
}

/** The `status` of a prescription that the pharmacist has sent back. */
export const rejectedPrescription = 4;

/** Signed and not sent back: with the pharmacist, or issued. */
export const signedPrescription = [3, 5];
