/** In seconds. Recordings begin and end with a moment of nothing, which the player leaves out. */
const margin = 0.9;

const marginOf = ({ duration }: HTMLVideoElement) => (duration > 2 * margin ? margin : 0);

export function rewind(film: HTMLVideoElement): void {
  film.pause();
  film.currentTime = marginOf(film);
}

/** Where the film ends, it stands at its beginning again. */
export function rewindAtEnd(film: HTMLVideoElement): void {
  if (film.currentTime >= film.duration - marginOf(film)) rewind(film);
}
