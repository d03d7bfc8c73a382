/*
 * Builds the app, then runs bench/main.ts, once packages and browser are in place.
 */
import { ensureChromium } from './chromium.mjs';
import { ensurePackages, npx } from './run.mjs';

await Promise.all([ensurePackages(), ensureChromium()]);
await npx('vite', 'build', '--logLevel', 'warn');
await npx('tsx', 'bench/main.ts');
