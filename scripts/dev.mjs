import { ensurePackages, npx } from './run.mjs';

ensurePackages();
npx('tsx', 'hospital/main.ts', '--dev');
