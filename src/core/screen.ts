/**
 * Sizes are drawn on a screen of 375 × 812. Whatever has a size follows the screen's width, so that neighbours keep their
 * proportions on every phone: `W`, and `S` for texts, `R` for corners. Only what takes a share of the screen, such as a
 * sheet, follows its height: `H`. They give CSS lengths on root variables, so a turned phone renders nothing anew.
 */
export const W = (size: number): string => `calc(${size} * var(--w))`;
export const S = W;
export const R = W;
export const H = (size: number): string => `calc(${size} * var(--h))`;

const design = { width: 375, height: 812 };
/** On a tablet or a desk the app stands in a column as wide as a large phone, and has that phone's proportions. */
const largestPhone = { width: 430, height: 932 };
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
    const width = Math.min(innerWidth, largestPhone.width);
    const height = Math.min(Math.max(innerHeight, lowestScreen), largestPhone.height);
    const root = document.documentElement.style;
    root.setProperty('--app-width', `${width}px`);
    root.setProperty('--w', `${width / design.width}px`);
    root.setProperty('--h', `${height / design.height}px`);
  };
  measure();
  window.addEventListener('resize', measure);
}

/** For what the doctor doesn't wait for: runs once the screen shows what has just been rendered. */
export function afterPaint(run: () => unknown): void {
  requestAnimationFrame(() => setTimeout(run));
}
