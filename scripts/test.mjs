import { spawn } from 'node:child_process';
import { ensureChromium } from './chromium.mjs';
import { ended, ensurePackages, npx } from './run.mjs';

await Promise.all([ensurePackages(), ensureChromium()]);

/** Side by side, each with its output in one piece; the flows need the machine to themselves. */
const checks = [['tsc', '--noEmit'], ['eslint', '.', '--max-warnings', '0'], ['vitest', 'run']];
const codes = await Promise.all(
  checks.map(async (command) => {
    let output = '';
    const check = spawn('npx', ['--no-install', ...command], { shell: process.platform === 'win32' });
    for (const stream of [check.stdout, check.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
    const code = await ended(check);
    console.log(`\n${command[0]}: ${code === 0 ? 'passed' : 'failed'}\n${output}`);
    return code;
  }),
);
if (codes.some((code) => code !== 0)) process.exit(1);
await npx('playwright', 'test');
