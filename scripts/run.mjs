import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const isWindows = process.platform === 'win32';

/** Runs a command with its output shown; ends this process with its code when it fails. */
export function run(command, args, { hint } = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', shell: isWindows });
  if (status === 0) return;
  if (hint) console.error(`\n${hint}`);
  process.exit(status ?? 1);
}

/** Installs the packages when they are missing or older than the lock file. */
export function ensurePackages() {
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  run('npm', ['ci'], { hint: 'Installing the packages failed. Check that the npm registry can be reached, then run the command again.' });
}

export const npx = (...args) => run('npx', ['--no-install', ...args]);
