/** A short recording that the hospital has itself. */
export const sampleFilm = '/films/ecg-reading.webm';
