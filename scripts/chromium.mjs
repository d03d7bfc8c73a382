import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The headless shell starts quicker than a whole browser. */
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((path) => existsSync(path));

/** The browser that the flows run in: CHROMIUM names one, else the first on the path. */
export function chromiumPath() {
  return process.env.CHROMIUM || onPath();
}

/** Installs one from the system's packages where there is none. */
export function ensureChromium() {
  if (chromiumPath()) return;
  console.log('No Chromium found; installing it from the system packages.');
  const sudo = process.getuid?.() === 0 ? [] : ['sudo'];
  const run = (...command) => execFileSync(command[0], command.slice(1), { stdio: 'inherit' });
  try {
    run(...sudo, 'apt-get', 'update');
    run(...sudo, 'apt-get', 'install', '-y', '--no-install-recommends', 'chromium-headless-shell', 'fonts-noto-cjk');
  } catch {
    throw new Error('Could not install Chromium. Install it yourself, or set CHROMIUM to the path of a Chromium or Chrome.');
  }
}
