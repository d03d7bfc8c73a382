import { spawn } from 'node:child_process';
import { ensureChromium } from './chromium.mjs';
import { ended, ensurePackages } from './run.mjs';

await Promise.all([ensurePackages(), ensureChromium()]);

/** Tells its output in one piece, so that checks can run side by side. */
async function check(...command) {
  let output = '';
  const child = spawn('npx', ['--no-install', ...command], { shell: process.platform === 'win32' });
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
  const code = await ended(child);
  console.log(`\n${command[0]}: ${code === 0 ? 'passed' : 'failed'}\n${output}`);
  return code;
}

// Twice as long as the others and on one core: the flows need not wait for it, but end when it finds something.
const lint = check('eslint', '.', '--max-warnings', '0');
const codes = await Promise.all([check('tsc', '--noEmit'), check('vitest', 'run')]);
if (codes.some((code) => code !== 0)) {
  await lint;
  process.exit(1);
}
// Not by way of npx, which would keep the signal to stop for itself.
const flows = spawn(process.execPath, ['node_modules/@playwright/test/cli.js', 'test'], { stdio: 'inherit' });
void lint.then((code) => code !== 0 && flows.kill('SIGINT'));
process.exitCode = (await ended(flows)) || (await lint);
