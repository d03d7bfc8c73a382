export * from './envelopes';
export * from './account';
export * from './home';
export * from './sign_in';
export * from './consulting';
export * from './orders';
export * from './prescriptions';
