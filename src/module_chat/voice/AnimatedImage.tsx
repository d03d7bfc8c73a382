/*
 * Stacks its pictures and lets a timer choose the one that is opaque.
 */
import { useEffect, useState } from 'react';
import { pictureOf } from '@/ui_kit';

const stepMs = 400;

/** Fades through its pictures; the first one shows only at the start. */
export function AnimatedImage({ pictures }: { pictures: string[] }) {
  const [shown, setShown] = useState(0);
  // The caller must pass the same array at each render, since a new one would restart the timer.
  useEffect(() => {
    const timer = setInterval(() => setShown((index) => (index + 1 < pictures.length ? index + 1 : 1)), stepMs);
    return () => clearInterval(timer);
  }, [pictures]);
  return (
    <span className="animated-image">
      {pictures.map((picture, index) => (
        <img key={picture} src={pictureOf(picture)} alt="" style={{ opacity: index === shown ? 1 : 0 }} />
      ))}
    </span>
  );
}
