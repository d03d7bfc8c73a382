export type SignedThing = 'prescription' | 'record' | 'agreement';

/** What the signing service does for the hospital. */
export function createSigning() {
  return {
    /** Each area says what its documents become once they are signed. */
    onSigned: {} as Partial<Record<SignedThing, (id: number) => void>>,
    /** What stands in a document, for the doctor to see once more. */
    rowsOf: {} as Partial<Record<SignedThing, (id: number) => [label: string, value: string][]>>,
    /** Accounts that have to show their face before they treat an order. */
    faceChecks: new Set<number>(),
    /** Accounts whose prescriptions and records the hospital signs for them. */
    automatic: new Set<number>(),
  };
}
