import { spawn } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';

const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
const [major, minor] = process.versions.node.split('.').map(Number);
const [leastMajor, leastMinor] = engines.node.match(/\d+/g).map(Number);
if (major < leastMajor || (major === leastMajor && minor < leastMinor)) {
  console.error(`This needs Node.js ${engines.node.slice(2)} or later; ${process.version} is running.`);
  process.exit(1);
}

const isWindows = process.platform === 'win32';

/** Runs a command with its output shown; ends this process with its code when it fails. */
export async function run(command, args, { hint } = {}) {
  const code = await ended(spawn(command, args, { stdio: 'inherit', shell: isWindows }));
  if (code === 0) return;
  if (hint) console.error(`\n${hint}`);
  process.exit(code);
}

/** The code that a process ends with; one that can't start or is stopped has failed. */
export const ended = (child) =>
  new Promise((resolve) => {
    child.on('error', (error) => {
      console.error(error.message);
      resolve(1);
    });
    child.on('close', (code) => resolve(code ?? 1));
  });

/** Installs the packages when they are missing or older than the lock file. */
export async function ensurePackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  await run('npm', ['ci'], { hint: 'Installing the packages failed. Check that the npm registry can be reached, then run the command again.' });
}

export const npx = (...args) => run('npx', ['--no-install', ...args]);
