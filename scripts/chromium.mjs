import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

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
export async function ensureChromium() {
  if (chromiumPath()) return;
  console.log('No Chromium found; installing it from the system packages.');
  const sudo = process.getuid?.() === 0 ? [] : ['sudo'];
  const hint =
    'Installing Chromium failed. Install Chromium or Chrome yourself and run the command again; where it is not on the path, ' +
    'CHROMIUM names it, for example: CHROMIUM=/opt/chrome/chrome npm test';
  for (const step of [['update'], ['install', '-y', '--no-install-recommends', 'chromium-headless-shell', 'fonts-noto-cjk']]) {
    const [command, ...args] = [...sudo, 'apt-get', ...step];
    await run(command, args, { hint });
  }
}
