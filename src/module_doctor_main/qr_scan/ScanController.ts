/** Holds a scanner after each code that it has read, until the page lets it go on. */
export class ScanController {
  isPaused = false;

  pause(): void {
    this.isPaused = true;
  }

  resume(): void {
    this.isPaused = false;
  }
}
