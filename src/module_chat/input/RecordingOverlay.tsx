/**
 * Draws nothing: it returns null, so rendering it adds no element.
 */
export function RecordingOverlay() {
  return null;
}
