import { defineConfig } from '@playwright/test';
import { chromiumPath } from './scripts/chromium.mjs';

export default defineConfig({
  testDir: 'test',
  globalSetup: './test/testBuild.ts',
  fullyParallel: true,
  workers: '75%',
  // A busy machine can make one flow miss its moment; a real fault fails again, and what needed a second try is listed.
  retries: process.env.CI ? 2 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 375, height: 812 },
    locale: 'zh-CN',
    hasTouch: true,
    isMobile: true,
    // A browser that knows the app starts it in half the time; `fixture.ts` gives each test an empty phone all the same.
    reuseContext: true,
    // A page that still slides in makes a click scroll it instead.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: chromiumPath(),
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
});
