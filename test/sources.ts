/*
 * Gives tests typed access to modules running inside the page. Each path in `sources` is paired
 * with the type of that module's exports, so `window.source(path)` resolves to the right shape
 * without importing the module into the test process. `start` has to come first, because `push`
 * talks to the navigation of an app that is already running. `push` then opens a route and hands
 * back a live array that stays empty until that route is closed.
 */
import type { JSHandle, Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import type * as methodChannel from '../src/platform/MethodChannel';
import type * as filePicker from '../src/platform/filePicker';
import type * as api from '../src/api_repository';
import type * as addAttachment from '../src/base_business/files/attachments/addAttachment';
import type * as uploadToStorage from '../src/base_business/files/cloud_storage/uploadToStorage';
import type * as calendarTool from '../src/base_business/page_parts/date_pickers/CalendarTool';
import type * as imageUploader from '../src/base_business/files/image_upload/ImageUploader';
import type * as liveOrder from '../src/base_business/care/orders/LiveOrder';
import type * as obtainPermission from '../src/base_business/phone/permissions/obtainPermission';
import type * as signing from '../src/base_business/web/signing/signing';
import type * as phoneFetch from '../src/core/http/phoneFetch';
import type * as navigation from '../src/core/navigation';
import type * as videoUploader from '../src/module_doctor_helper/meetings/video/VideoUploader';
import type * as decodeQrCode from '../src/module_doctor_main/qr_scan/decodeQrCode';
import type * as calls from './pages/calls';
import type * as commonViews from './pages/commonViews';
import type * as scanner from './pages/scanner';
import type * as taps from './pages/taps';
import { expect, openAs, testOnBuild } from './fixture';

/** The source files that a test may import in the page, with what they export. */
export const sources = {
  '/src/platform/MethodChannel.ts': {} as typeof methodChannel,
  '/src/platform/filePicker.ts': {} as typeof filePicker,
  '/src/api_repository/index.ts': {} as typeof api,
  '/src/base_business/files/attachments/addAttachment.ts': {} as typeof addAttachment,
  '/src/base_business/files/cloud_storage/uploadToStorage.ts': {} as typeof uploadToStorage,
  '/src/base_business/page_parts/date_pickers/CalendarTool.tsx': {} as typeof calendarTool,
  '/src/base_business/files/image_upload/ImageUploader.ts': {} as typeof imageUploader,
  '/src/base_business/care/orders/LiveOrder.ts': {} as typeof liveOrder,
  '/src/base_business/phone/permissions/obtainPermission.tsx': {} as typeof obtainPermission,
  '/src/base_business/web/signing/signing.ts': {} as typeof signing,
  '/src/core/http/phoneFetch.ts': {} as typeof phoneFetch,
  '/src/core/navigation/index.ts': {} as typeof navigation,
  '/src/module_doctor_helper/meetings/video/VideoUploader.tsx': {} as typeof videoUploader,
  '/src/module_doctor_main/qr_scan/decodeQrCode.ts': {} as typeof decodeQrCode,
  '/test/pages/calls.tsx': {} as typeof calls,
  '/test/pages/commonViews.tsx': {} as typeof commonViews,
  '/test/pages/scanner.tsx': {} as typeof scanner,
  '/test/pages/taps.tsx': {} as typeof taps,
};
/**
 * Derived from the object, so a new entry there is enough to make its path legal for
 * `window.source`. The empty objects carry types only; reading an export from them in a test gives
 * undefined.
 */
export type Sources = typeof sources;

declare global {
  interface Window {
    /**
     * The key type `K` ties the result to the path: asking for '/test/pages/taps.tsx' yields the
     * exports of `taps`, and a path missing from `sources` fails to type-check.
     */
    source: <K extends keyof Sources>(path: K) => Promise<Sources[K]>;
  }
}

export { expect, openAs };

/** For helpers that have no page of their own: a test can reach their source files through `window.source`. */
export const test = testOnBuild;

/** Opens the app and waits for its main page: what a test opens before would be closed by the app's start. */
export async function start(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  // `exact` keeps longer button names that merely contain these characters from matching.
  await expect(page.getByRole('button', { name: '工作室', exact: true })).toBeVisible();
}

/** Opens a page of the app's by its route, and tells what it was closed with. */
export function push(page: Page, route: string, args: unknown): Promise<JSHandle<unknown[]>> {
  // A handle is needed here, not a plain `evaluate`: that would copy the array at once, while
  // still empty, and a later result would never reach the test. The route's arguments cross into
  // the page, so they must be serializable.
  return page.evaluateHandle(
    async ([name, values]) => {
      const { nav } = await window.source('/src/core/navigation/index.ts');
      const closed: unknown[] = [];
      // Not awaited, since the promise settles only when the opened page closes. Awaiting it would
      // block the test before it could touch that page. After closing, the array holds one item,
      // the result.
      void nav.push(name, values).then((result) => closed.push(result));
      return closed;
    },
    [route, args] as const,
  );
}
