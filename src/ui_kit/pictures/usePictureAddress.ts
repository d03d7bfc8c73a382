/** Where a picture of the network is loaded from; nothing while that isn't known yet. */
export function usePictureAddress(address: string): string | undefined {
  return address || undefined;
}
