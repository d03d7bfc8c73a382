export function ChatBottomInput() {
  return null;
}
