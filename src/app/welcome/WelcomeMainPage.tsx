export function WelcomeMainPage() {
  return null;
}
