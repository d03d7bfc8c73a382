import { loadPicture } from './pictureCache';

/** Sources that nobody shows at the moment stay for a while, so that lists scroll back without a flicker. */
const keptSources = 200;

interface Source {
  users: number;
  /** What an `img` takes: the loaded bytes, or the address itself when only the `img` may try it. */
  url?: string;
  loading: Promise<void>;
}

const sources = new Map<string, Source>();

export const sourceOf = (address: string): string | undefined => sources.get(address)?.url;

/** Loads a picture for somebody who is about to show it, and holds it until he releases it. */
export function holdSource(address: string): { loading: Promise<void>; release: () => void } {
  const source = sources.get(address) ?? startLoading(address);
  // Moves to the end, away from the oldest.
  sources.delete(address);
  sources.set(address, source);
  source.users++;
  return {
    loading: source.loading,
    release: () => {
      source.users--;
      // What failed is tried afresh.
      if (!source.users && source.url === address) sources.delete(address);
      dropUnused();
    },
  };
}

function startLoading(address: string): Source {
  const source: Source = {
    users: 0,
    loading: loadPicture(address).then((picture) => {
      source.url = picture ? URL.createObjectURL(picture) : address;
    }),
  };
  return source;
}

function dropUnused(): void {
  for (const [address, { users, url }] of sources) {
    if (sources.size <= keptSources) return;
    if (users || !url) continue;
    URL.revokeObjectURL(url);
    sources.delete(address);
  }
}
