/** Hands an address to the phone: a number to its dialler, a page to its browser. Fails when nothing can open it. */
export function launchUrl(address: string): void {
  const scheme = URL.canParse(address) ? new URL(address).protocol : '';
  // A script address would run inside the app.
  if (!scheme || scheme === 'javascript:') throw new Error(`Could not launch ${address}`);
  if (/^https?:$/.test(scheme)) window.open(address, '_blank', 'noopener');
  else location.assign(address);
}
