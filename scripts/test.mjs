import { spawn } from 'node:child_process';
import { ensurePackages, npx } from './run.mjs';

ensurePackages();
const { ensureChromium } = await import('./chromium.mjs');
ensureChromium();

/** Side by side, each with its output in one piece; the flows need the machine to themselves. */
const checks = [['tsc', '--noEmit'], ['eslint', '.', '--max-warnings', '0'], ['vitest', 'run']];
const codes = await Promise.all(
  checks.map(
    (command) =>
      new Promise((resolve) => {
        let output = '';
        const check = spawn('npx', ['--no-install', ...command], { shell: process.platform === 'win32' });
        for (const stream of [check.stdout, check.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
        check.on('close', (code) => {
          console.log(`\n${command[0]}: ${code === 0 ? 'passed' : 'failed'}\n${output}`);
          resolve(code);
        });
      }),
  ),
);
if (codes.some((code) => code !== 0)) process.exit(1);
npx('playwright', 'test');
