export function WelcomeMainGuideMoney() {
  return null;
}
