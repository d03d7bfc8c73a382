export function WelcomeMainGuideBack() {
  return null;
}
