/*
 * Starts the hospital with `--dev`, added before the import runs its code.
 */
import { ensurePackages } from './run.mjs';

await ensurePackages();
process.argv.push('--dev');
await import('./hospital.mjs');
