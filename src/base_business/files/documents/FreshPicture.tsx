import { useEffect, useState, type ReactNode } from 'react';

interface Props {
  address: string;
  /** Stands in the place of a picture that can't be loaded. */
  substitute?: ReactNode;
}

/** A page of a document at full width. The server may have drawn it anew, so no earlier copy is shown. */
export function FreshPicture({ address, substitute }: Props) {
  const [source, setSource] = useState('');
  const [isBroken, setBroken] = useState(!address);

  useEffect(() => {
    if (!address) return;
    const request = new AbortController();
    let local = '';
    fetchAnew(address, request.signal).then(
      (picture) => {
        if (request.signal.aborted) return;
        local = URL.createObjectURL(picture);
        setSource(local);
      },
      // A server that lets pictures be shown but not read.
      () => !request.signal.aborted && setSource(address),
    );
    return () => {
      request.abort();
      if (local) URL.revokeObjectURL(local);
    };
  }, [address]);

  if (isBroken) return substitute;
  return source && <img className="document-picture" src={source} alt="" onError={() => setBroken(true)} />;
}

async function fetchAnew(address: string, signal: AbortSignal): Promise<Blob> {
  const answer = await fetch(address, { cache: 'reload', signal });
  return answer.blob();
}
