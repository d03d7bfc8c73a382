/**
 * The records that the whole process shares. They are the doctor API's, which stands above `core` and says there what they
 * are, as each belongs to its own model.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled in from above
export interface SharedRecords {}
