/** What the patient does when his phone rings. */
type Reaction = 'answers' | 'refuses' | 'letsItRing';

/** The patients' side of the telephone. */
export const createCalls = () => ({
  patient: 'answers' as Reaction,
  /** The service doesn't know the patient, and says so with these words. */
  errorReason: '',
  /** How long the service takes to set a call up, and the patient to react. */
  setUpMs: 200,
  reactAfterMs: 3000,
  longestRingMs: 30_000,
  /** Who is on the line, by the ids of the service; a doctor with two connections stands here twice. */
  online: [] as string[],
  /** By session, from the first ring to the end; `hangUp` is what the patient does. */
  ongoing: new Map<string, { hangUp: () => void }>(),
  /** Every text of the doctors' apps but the pings. */
  heard: [] as string[],
  /** Patients who were told of a call by SMS, by order. */
  messagedOrders: [] as number[],
});
