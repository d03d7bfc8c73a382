import { useEffect, useRef, useState, type PointerEvent } from 'react';
import { WidgetImage } from '../pictures/WidgetImage';
import './WidgetFlowBanner.css';

const intervalMs = 3000;
const revealMs = 260;
/** From here on a movement is a swipe and no longer a tap. */
const swipeStart = 8;
/** The share of the width after which a released page goes on by itself. */
const turningPoint = 0.2;
/** A circle around a point on one edge that covers the whole banner. */
const coveringRadius = 142;

interface WidgetFlowBannerProps {
  images: string[];
  height: string | number;
  /** Without it the pictures are only to be looked at. */
  onTap?: (index: number) => void;
}

/** Pictures that advance by themselves, except under the doctor's finger. */
export function WidgetFlowBanner({ images, height, onTap }: WidgetFlowBannerProps) {
  const count = images.length;
  const [position, setPosition] = useState(0);
  // There may be fewer pictures than before.
  const pageIndex = position % count;
  const resumesAt = useRef(0);

  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => {
      if (Date.now() >= resumesAt.current) setPosition((page) => (page + 1) % count);
    }, intervalMs);
    return () => clearInterval(timer);
  }, [count]);

  const { step, revealed, handlers } = useSwipe({
    onStart: () => (resumesAt.current = Infinity),
    onEnd: (turn) => {
      resumesAt.current = Date.now() + intervalMs;
      setPosition((page) => (page + turn + count) % count);
    },
  });
  const picture = (page: number) => WidgetImage.getImageRect('8px 8px 0 0', height, images[page] ?? '', '100%');
  const next = (pageIndex + 1) % count;
  const Page = onTap ? 'button' : 'div';

  return (
    <div className="flow-banner" style={{ height }} {...(count > 1 && handlers)}>
      {images.map(
        (_, page) =>
          // The next picture waits unseen, loaded.
          (page === pageIndex || page === next) && (
            <Page
              key={page}
              className="flow-banner-page"
              style={{ visibility: page === pageIndex ? undefined : 'hidden' }}
              aria-label={`第${page + 1}张，共${count}张`}
              {...(onTap ? { type: 'button', onClick: () => onTap(page) } : { role: 'img' })}
            >
              {picture(page)}
            </Page>
          ),
      )}
      {step !== 0 && (
        <div ref={revealed} className="flow-banner-revealed">
          {picture((pageIndex + step + count) % count)}
        </div>
      )}
      {count > 1 && (
        <div className="flow-banner-dots">
          {images.map((_, page) => (
            <span key={page} className={page === pageIndex ? 'flow-banner-dot-current' : undefined} />
          ))}
        </div>
      )}
    </div>
  );
}

/**
 * Uncovers the neighbour page in a circle that grows from the edge on which the finger pulls. `step` is 1 while that is
 * the next page, -1 for the previous one and 0 at rest; `onEnd` gets 0 when the page falls back.
 */
function useSwipe({ onStart, onEnd }: { onStart: () => void; onEnd: (step: number) => void }) {
  const [step, setStep] = useState(0);
  const revealed = useRef<HTMLDivElement>(null);
  const finger = useRef<{ x: number; y: number; share: number }>(undefined);

  const circle = (share: number, y: number) => `circle(${share * coveringRadius}% at ${step > 0 ? 100 : 0}% ${y}px)`;

  const onPointerDown = (event: PointerEvent<HTMLElement>) => {
    if (step) return;
    const top = event.currentTarget.getBoundingClientRect().top;
    finger.current = { x: event.clientX, y: event.clientY - top, share: 0 };
  };

  const onPointerMove = (event: PointerEvent<HTMLElement>) => {
    const from = finger.current;
    if (!from) return;
    const moved = event.clientX - from.x;
    if (!step && Math.abs(moved) < swipeStart) return;
    if (!step) {
      event.currentTarget.setPointerCapture(event.pointerId);
      onStart();
    }
    from.share = Math.min(Math.abs(moved) / event.currentTarget.clientWidth, 1);
    setStep(moved < 0 ? 1 : -1);
    if (revealed.current) revealed.current.style.clipPath = circle(from.share, from.y);
  };

  const onPointerEnd = async () => {
    const from = finger.current;
    finger.current = undefined;
    if (!from || !step) return;
    const turns = from.share > turningPoint;
    const frames = [{ clipPath: circle(from.share, from.y) }, { clipPath: circle(turns ? 1 : 0, from.y) }];
    await revealed.current?.animate(frames, { duration: revealMs, easing: 'ease-out', fill: 'forwards' }).finished;
    onEnd(turns ? step : 0);
    setStep(0);
  };

  return { step, revealed, handlers: { onPointerDown, onPointerMove, onPointerUp: onPointerEnd, onPointerCancel: onPointerEnd } };
}
