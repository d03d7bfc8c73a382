import { testOnBuild } from './fixture';

export { expect } from '@playwright/test';

interface Fixtures {
  /** Opens a section of the UI kit's gallery. */
  openSection: (name: string) => Promise<void>;
}

/** For the UI kit, which is tested in its gallery. */
export const test = testOnBuild.extend<Fixtures>({
  openSection: async ({ page }, use) => {
    await use(async (name) => {
      await page.goto(`/src/ui_kit/gallery/index.html#${name}`);
    });
  },
});
