import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type InlineConfig, type Plugin } from 'vite';
import { sources } from './sources';

/**
 * Once before all flows: the app as it ships, and one with an entrance to its source files and the UI kit's gallery. In
 * both, taps need no rest between them until a flow asks for it.
 */
export default async function makeTestBuilds(): Promise<() => Promise<void>> {
  const folder = await mkdtemp(join(tmpdir(), 'doctor-app-'));
  const into = (name: string, options: InlineConfig['build']): InlineConfig => ({
    logLevel: 'error',
    define: { 'import.meta.env.VITE_DOUBLE_TAP_MS': 'globalThis.doubleTapMs' },
    build: { outDir: join(folder, name), reportCompressedSize: false, ...options },
  });
  await build(into('app', {}));
  await build({
    ...into('sources', { rolldownOptions: { input: ['index.html', 'src/ui_kit/gallery/index.html'] } }),
    plugins: [openSources, twoEntrances],
  });
  process.env.APP_DIST = join(folder, 'app');
  process.env.TEST_BUILD = join(folder, 'sources');
  return () => rm(folder, { recursive: true });
}

const openSources: Plugin = {
  name: 'open-sources',
  enforce: 'pre',
  transform: (code, id) =>
    id.endsWith('/src/main.tsx') ?
      `${code}\nconst sources = import.meta.glob(${JSON.stringify(Object.keys(sources))});\nwindow.source = (path) => sources[path]();`
    : undefined,
};

/** The shipped app's first file holds its entrance too; the gallery, which shares much of it, would start the app. */
const twoEntrances: Plugin = {
  name: 'two-entrances',
  config({ build: { rolldownOptions } = {} }) {
    const output = [rolldownOptions?.output ?? []].flat();
    for (const { codeSplitting } of output) {
      if (typeof codeSplitting === 'object') codeSplitting.groups = codeSplitting.groups?.filter(({ name }) => name !== 'start');
    }
  },
};
