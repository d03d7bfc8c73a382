import express from 'express';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { test as base } from './fixture';

export { expect } from '@playwright/test';

const page = 'src/ui_kit/gallery/index.html';

interface Fixtures {
  /** Opens a section of the UI kit's gallery. */
  openSection: (name: string) => Promise<void>;
}

/** For the UI kit, which is tested in its gallery. The app's own build leaves that out, so it is built here. */
export const test = base.extend<Fixtures, { gallery: string }>({
  gallery: [
    async ({}, use) => {
      const outDir = await mkdtemp(join(tmpdir(), 'gallery-'));
      await build({ logLevel: 'error', build: { outDir, minify: false, rolldownOptions: { input: page } } });
      await use(outDir);
      await rm(outDir, { recursive: true });
    },
    { scope: 'worker', timeout: 120_000 },
  ],
  frontend: ({ gallery }, use) => use(express.static(gallery)),
  openSection: async ({ page: browser }, use) => {
    await use(async (name) => {
      await browser.goto(`/${page}#${name}`);
    });
  },
});
