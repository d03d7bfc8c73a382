import { ensurePackages, npx } from './run.mjs';

ensurePackages();
const { ensureChromium } = await import('./chromium.mjs');
ensureChromium();
npx('vite', 'build', '--logLevel', 'warn');
npx('tsx', 'bench/main.ts');
