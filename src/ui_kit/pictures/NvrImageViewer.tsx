import { lazyComponent } from '@/core/lazyComponent';
import { nav } from '@/core/navigation';

const PictureGallery = lazyComponent(async () => (await import('./PictureGallery')).PictureGallery);

export class NvrImageViewer {
  /** Shows pictures over the whole screen, beginning with the one at `index`; a tap closes it. */
  static showImages(addresses: string[], index: number): void {
    nav.openDialog(() => <PictureGallery addresses={addresses} index={index} />);
  }
}
