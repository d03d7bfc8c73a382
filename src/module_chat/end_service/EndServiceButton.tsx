export function EndServiceButton() {
  return null;
}
