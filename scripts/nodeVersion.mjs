import { readFileSync } from 'node:fs';

/** Old versions fail in many ways, none of which says why. */
const { engines } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));
const [major, minor] = process.versions.node.split('.').map(Number);
const [leastMajor, leastMinor] = engines.node.match(/\d+/g).map(Number);
if (major < leastMajor || (major === leastMajor && minor < leastMinor)) {
  console.error(`This needs Node.js ${engines.node.slice(2)} or later; ${process.version} is running.`);
  process.exit(1);
}
