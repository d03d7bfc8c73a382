/*
 * Runs a measurement against one headless browser, closed even when the measurement throws, and
 * picks the middle of its times.
 */
import { chromium, type Page } from '@playwright/test';
import { chromiumPath } from '../scripts/chromium.mjs';

/**
 * Sorts a copy, so the caller's array keeps its order. An even count gives the upper middle: [4,
 * 1, 3, 2] gives 3.
 */
export const median = (values: number[]): number => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

export async function withBrowser<T>(measure: (open: (baseURL?: string) => Promise<Page>) => Promise<T>): Promise<T> {
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  try {
    // A context of its own has nothing in its cache: every page starts cold.
    return await measure(async (baseURL) => {
      const context = await browser.newContext({ baseURL, viewport: { width: 375, height: 812 }, isMobile: true, hasTouch: true });
      return context.newPage();
    });
  } finally {
    await browser.close();
  }
}
