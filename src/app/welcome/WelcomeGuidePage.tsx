export function WelcomeGuidePage() {
  return null;
}
