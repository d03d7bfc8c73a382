/** Where the pictures' bytes lie. What is known about them stands in the index. */
export const openStore = (): Promise<Cache> => caches.open('pictures');

/** What the page tells the index about a picture that it has shown. */
export interface ShownPicture {
  address: string;
  size: number;
  time: number;
}
