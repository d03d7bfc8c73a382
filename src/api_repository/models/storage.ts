import { int, record, text } from '@/core/records';
import { answer } from './envelopes';

/** Secrets for one upload: they stay in memory. */
export class CosCredentialsModel extends record({ tmpSecretId: text, tmpSecretKey: text, sessionToken: text }) {}

export class CosTokenContentModel extends record({
  bucket: text,
  credentials: CosCredentialsModel,
  requestId: text,
  expiration: text,
  startTime: int,
  /** Every object key begins with it. */
  bucketFolder: text,
  region: text,
  expiredTime: int,
}) {}
export class CosTokenModel extends answer(CosTokenContentModel) {}
