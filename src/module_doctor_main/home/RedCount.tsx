/** How much waits behind an entry, on the corner of its picture; nothing for none. */
export function RedCount({ count }: { count: number | undefined }) {
  return count ? <span className="home-red-count">{count}</span> : null;
}
