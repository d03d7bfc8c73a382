import { ensurePackages, npx } from './run.mjs';

ensurePackages();
npx('vite', 'build', '--logLevel', 'warn');
npx('tsx', 'hospital/main.ts');
