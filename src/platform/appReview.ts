import { InAppReview } from '@capacitor-community/in-app-review';
import { Capacitor } from '@capacitor/core';

/** Lets the phone ask for a rating in its store, where it can. */
export async function requestReview(): Promise<void> {
  if (Capacitor.isPluginAvailable('InAppReview')) await InAppReview.requestReview();
}
