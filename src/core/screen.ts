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

/** Keeps the root variables in step with the window. */
export function followScreenSize(): void {
  const measure = () => {
    const width = Math.min(window.innerWidth, widestApp);
    const w = width / design.width;
    const h = Math.max(window.innerHeight, lowestScreen) / design.height;
    const root = document.documentElement.style;
    root.setProperty('--app-width', `${width}px`);
    root.setProperty('--w', `${w}px`);
    root.setProperty('--h', `${h}px`);
    root.setProperty('--s', `${Math.min(w, h)}px`);
  };
  measure();
  window.addEventListener('resize', measure);
}
