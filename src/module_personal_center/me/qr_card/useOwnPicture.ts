/*
 * Fetches a picture with the doctor's token in a request header, which a plain image address can't
 * carry, and hands it out as an object URL.
 */
import { useEffect, useState } from 'react';
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';

/** A picture that the server shows only to the signed-in doctor, once it is there. */
export function useOwnPicture(address: string | undefined): string | undefined {
  const [source, setSource] = useState<string>();
  useEffect(() => {
    const token = ConfigGlobal.currentUser?.token;
    if (!address || !token) return;
    let url: string | undefined;
    const leaving = new AbortController();
    fetch(address, { headers: { token }, signal: leaving.signal })
      .then(async (answer) => {
        if (!answer.ok) throw new Error(`no picture: the server answered ${answer.status}`);
        url = URL.createObjectURL(await answer.blob());
        setSource(url);
      })
      .catch((error: unknown) => leaving.signal.aborted || logger.error(error));
    // Runs when the address changes or the component goes: a fetch under way stops, and the blob
    // behind the URL is released.
    return () => {
      leaving.abort();
      if (url) URL.revokeObjectURL(url);
    };
  }, [address]);
  return source;
}
