export * from './envelopes';
export * from './account';
