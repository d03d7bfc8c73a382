/*
 * Asks the phone for a web view over an empty element and keeps the two aligned until the effect
 * ends. Creation is asynchronous, and the id it yields is needed to place the view, to remove it
 * and to tell the parent how to reach it. Changes of size, of sight and the end of an animation
 * all lead to one function, which sends frame and visibility together.
 */
import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { logger } from '@/core/log/logger';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { nativeViews, type Frame } from '@/platform/nativeViews';
import { viewType } from './messages';
import type { PlatformViewProps } from './WebViewPlatform';

interface Props extends PlatformViewProps {
  layoutDirection?: 'ltr' | 'rtl';
  usesHybridComposition?: boolean;
}

/** Keeps a place in the page free, where the phone draws its own web view. */
export function NativeWebView({ creationParams, onCreated, loading, layoutDirection, usesHybridComposition = false }: Props) {
  const place = useRef<HTMLDivElement>(null);
  const route = useRoute();

  useEffect(() => {
    const element = place.current!;
    // The phone's view lies over the page, so it has to hide for another route, a holding overlay
    // or the loading indicator.
    const isInSight = () => nav.top === route && !overlay.isHolding && !loading.isOn;
    const end = new AbortController();
    const open = async () => {
      const { id } = await nativeViews.create({
        viewType,
        layoutDirection,
        creationParams: { ...creationParams, usesHybridComposition },
        frame: frameOf(element),
      });
      const remove = () => void nativeViews.remove({ id });
      // The effect can end while the phone is still creating the view; without this check nothing
      // would remove that view.
      if (end.signal.aborted) {
        remove();
        return;
      }
      const follow = () => void nativeViews.place({ id, frame: frameOf(element), isVisible: isInSight() });
      const sizes = new ResizeObserver(follow);
      // Observing reports the size once at the start, and that sends the first placing; the
      // reaction below runs only on a change.
      sizes.observe(element);
      const stopWatching = reaction(isInSight, follow);
      // The page slides in; the view's place counts once it stands still.
      const page = element.closest('.route');
      page?.addEventListener('animationend', follow);
      end.signal.addEventListener('abort', () => {
        sizes.disconnect();
        stopWatching();
        page?.removeEventListener('animationend', follow);
        remove();
      });
      onCreated(id);
    };
    open().catch((error: unknown) => logger.error(error));
    return () => end.abort();
  }, [creationParams, layoutDirection, loading, onCreated, route, usesHybridComposition]);

  return <div ref={place} className="web-view-content" />;
}

function frameOf(element: HTMLElement): Frame {
  const { x, y, width, height } = element.getBoundingClientRect();
  return { x, y, width, height };
}
