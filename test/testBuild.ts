import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type Plugin } from 'vite';
import { sources } from './sources';

/** Once before all flows: the app with an entrance to its source files, and the UI kit's gallery, which doesn't ship. */
export default async function makeTestBuild(): Promise<() => Promise<void>> {
  const outDir = await mkdtemp(join(tmpdir(), 'doctor-app-'));
  await build({
    logLevel: 'error',
    plugins: [openSources, twoEntrances],
    build: {
      outDir,
      minify: false,
      reportCompressedSize: false,
      rolldownOptions: { input: ['index.html', 'src/ui_kit/gallery/index.html'] },
    },
  });
  process.env.TEST_BUILD = outDir;
  return () => rm(outDir, { recursive: true });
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
