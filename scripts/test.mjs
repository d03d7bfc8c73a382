import { ensurePackages, npx } from './run.mjs';

ensurePackages();
const { ensureChromium } = await import('./chromium.mjs');
ensureChromium();
npx('tsc', '--noEmit');
npx('eslint', '.', '--max-warnings', '0');
npx('vitest', 'run');
npx('vite', 'build', '--logLevel', 'warn');
npx('playwright', 'test');
