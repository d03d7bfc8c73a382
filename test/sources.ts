import type * as filePicker from '../src/platform/filePicker';
import type * as uploadToStorage from '../src/base_business/cloud_storage/uploadToStorage';
import type * as imageUploader from '../src/base_business/image_upload/ImageUploader';
import { createServer, type ViteDevServer } from 'vite';
import { Hospital } from '../hospital/Hospital';
import { test as base } from './fixture';

/** The source files that a test may import in the page, with what they export. */
export interface Sources {
  '/src/platform/filePicker.ts': typeof filePicker;
  '/src/base_business/cloud_storage/uploadToStorage.ts': typeof uploadToStorage;
  '/src/base_business/image_upload/ImageUploader.ts': typeof imageUploader;
}

declare global {
  interface Window {
    source: <K extends keyof Sources>(path: K) => Promise<Sources[K]>;
  }
}

export { expect } from '@playwright/test';
export { openAs } from './fixture';

/** For helpers that have no page of their own: the app comes from its sources, so that a test can import them in it. */
export const test = base.extend<object, { sources: ViteDevServer }>({
  sources: [
    async ({}, use, { workerIndex }) => {
      const server = await createServer({
        server: { middlewareMode: true, hmr: false, ws: false, watch: null },
        cacheDir: `node_modules/.vite-test-${workerIndex}`,
        optimizeDeps: { entries: ['index.html', 'src/**/*.{ts,tsx}', '!src/**/*.test.*'] },
        logLevel: 'error',
      });
      await use(server);
      await server.close();
    },
    { scope: 'worker', timeout: 60_000 },
  ],
  hospital: async ({ prepare, sources }, use) => {
    const hospital = await Hospital.start({ prepare, frontend: sources.middlewares });
    await use(hospital);
    await hospital.close();
  },
  page: async ({ page }, use) => {
    await page.addInitScript('window.source = (path) => import(path)');
    await use(page);
  },
});
