import { ensurePackages } from './run.mjs';

ensurePackages();
process.argv.push('--dev');
await import('./hospital.mjs');
