import { registerPlugin } from '@capacitor/core';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface NativeViews {
  create(view: {
    viewType: string;
    layoutDirection?: 'ltr' | 'rtl';
    creationParams: unknown;
    frame: Frame;
  }): Promise<{ id: number }>;
  /** The phone draws its views over the app's own page, so they follow their place in it, and hide when it is covered. */
  place(view: { id: number; frame: Frame; isVisible: boolean }): Promise<void>;
  remove(view: { id: number }): Promise<void>;
}

/** Views that the phone draws itself, inside a page of the app. */
export const nativeViews = registerPlugin<NativeViews>('NativeViews');
