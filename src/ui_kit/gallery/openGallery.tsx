import type { ComponentType, ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { lazyComponent } from '@/core/lazyComponent';
import { nav } from '@/core/navigation';
import { followBackKey } from '@/core/navigation/browserBack';
import { NavigatorView } from '@/core/navigation/NavigatorView';
import { OverlayView } from '@/core/overlay';
import { followScreenSize } from '@/core/screen';
import { Gallery } from './Gallery';

/**
 * The kit at work, for developers and for the browser tests. It is a page of its own, which the app's build leaves out:
 * `npm run dev`, then `/src/ui_kit/gallery/index.html`. Each file in `sections` shows a part of the kit at
 * `#<file name>`, with its default export; so does the `gallery.tsx` of a folder in `base_business` at `#<folder name>`.
 */
const sections = Object.fromEntries(
  Object.entries(import.meta.glob<{ default: ComponentType }>(['./sections/*.tsx', '../../base_business/**/gallery.tsx'])).map(([path, load]) => [
    path.replace('/gallery.tsx', '').replace(/^.*\/|\.tsx$/g, ''),
    lazyComponent(async () => (await load()).default),
  ]),
);

function pageOf(name: string): ReactNode {
  const Section = sections[name];
  return Section ? <Section /> : <Gallery names={Object.keys(sections)} />;
}

followScreenSize();
followBackKey(nav);
nav.resolvePage = pageOf;
nav.reset('');
const section = location.hash.slice(1);
if (section) void nav.push(section);

createRoot(document.getElementById('app')!).render(
  <>
    <NavigatorView navigator={nav} frame={(page) => page} />
    <OverlayView />
  </>,
);
