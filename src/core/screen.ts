/**
 * Sizes are drawn on a screen of 375 × 812. `W` follows the screen's width, `H` its height, `S` (texts) and `R` (radii)
 * the smaller of both. They give CSS lengths on root variables, so a turned phone renders nothing anew.
 */
export const W = (size: number): string => `calc(${size} * var(--w))`;
export const H = (size: number): string => `calc(${size} * var(--h))`;
export const S = (size: number): string => `calc(${size} * var(--s))`;
export const R = S;

const design = { width: 375, height: 812 };
/** On a desk the app stands in a column as wide as a large phone. */
const widestApp = 430;
const lowestScreen = 700;

const isTyping = () => !!document.activeElement?.matches('input, textarea, [contenteditable]');

/** Keeps the root variables in step with the window. */
export function followScreenSize(): void {
  const last = { width: 0, height: 0 };
  const measure = () => {
    const { innerWidth, innerHeight } = window;
    // A keyboard that slides in takes its height from the page; nothing shall shrink under the doctor's eyes.
    if (innerWidth === last.width && innerHeight < last.height && isTyping()) return;
    Object.assign(last, { width: innerWidth, height: innerHeight });
    const width = Math.min(innerWidth, widestApp);
    const w = width / design.width;
    const h = Math.max(innerHeight, lowestScreen) / design.height;
    const root = document.documentElement.style;
    root.setProperty('--app-width', `${width}px`);
    root.setProperty('--w', `${w}px`);
    root.setProperty('--h', `${h}px`);
    root.setProperty('--s', `${Math.min(w, h)}px`);
  };
  measure();
  window.addEventListener('resize', measure);
}

/** For what the doctor doesn't wait for: runs once the screen shows what has just been rendered. */
export function afterPaint(run: () => unknown): void {
  requestAnimationFrame(() => setTimeout(run));
}
