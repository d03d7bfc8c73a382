import { spawn } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import './nodeVersion.mjs';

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
