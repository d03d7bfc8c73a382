import { useLayoutEffect, useState } from 'react';
import { holdSource, sourceOf } from './cache/pictureSources';

const isInPage = (address: string) => /^(data|blob):/.test(address);

/**
 * Where an `img` loads a picture of the network from; nothing while that isn't known yet. A picture that was seen once is
 * there again without a network.
 */
export function usePictureAddress(address: string): string | undefined {
  const [, setLoaded] = useState('');
  useLayoutEffect(() => {
    if (!address || isInPage(address)) return;
    let isShown = true;
    const { loading, release } = holdSource(address);
    void loading.then(() => isShown && setLoaded(address));
    return () => {
      isShown = false;
      release();
    };
  }, [address]);
  return isInPage(address) ? address : sourceOf(address);
}
