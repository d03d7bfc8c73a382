/**
 * Translates the certificate pictures between the joined strings of a profile and the lists that a
 * form works with.
 */
const fields = ['practiceCertificateUrls', 'qualificationUrls', 'practicingQualificationCertificateUrls'] as const;

export type CertificateField = (typeof fields)[number];

/** The pictures of a doctor's three certificates. */
export type Certificates = Record<CertificateField, string[]>;

/**
 * Builds a record with every field present, so callers never meet a missing list.
 */
const each = <T>(valueOf: (field: CertificateField) => T) =>
  Object.fromEntries(fields.map((field) => [field, valueOf(field)])) as Record<CertificateField, T>;

/** Certificate pictures travel as addresses joined by ",". */
export const readCertificates = (profile?: Partial<Record<CertificateField, string>>): Certificates =>
  each((field) => profile?.[field]?.split(',').filter(Boolean) ?? []);

/**
 * The reverse of reading: [a, b] becomes "a,b" and an empty list "", which is read as an empty
 * list again.
 */
export const joinCertificates = (certificates: Certificates): Record<CertificateField, string> =>
  each((field) => certificates[field].join(','));
