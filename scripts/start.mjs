/*
 * Builds the app, then runs the hospital in this same process.
 */
import { ensurePackages, npx } from './run.mjs';

await ensurePackages();
await npx('vite', 'build', '--logLevel', 'warn');
await import('./hospital.mjs');
