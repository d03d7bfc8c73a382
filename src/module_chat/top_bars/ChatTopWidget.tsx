export function ChatTopWidget() {
  return null;
}
