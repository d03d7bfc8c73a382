import { ensurePackages, npx } from './run.mjs';

ensurePackages();
npx('vite', 'build', '--logLevel', 'warn');
await import('./hospital.mjs');
