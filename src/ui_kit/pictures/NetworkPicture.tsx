import { useEffect, useState, type CSSProperties } from 'react';
import { pictureOf } from '../images/pictureOf';
import { usePictureAddress } from './usePictureAddress';

interface Props {
  address: string;
  /** The app picture that takes its place when it can't be loaded. */
  errorPic?: string;
  style?: CSSProperties;
}

/** A downloaded picture. Its box stays empty while it loads, and when it fails without a substitute. */
export function NetworkPicture({ address, errorPic = '', style }: Props) {
  const source = usePictureAddress(address);
  const [failed, setFailed] = useState<string>();
  useEffect(() => {
    if (!failed) return;
    const tryAgain = () => setFailed(undefined);
    window.addEventListener('online', tryAgain);
    return () => window.removeEventListener('online', tryAgain);
  }, [failed]);
  const isBroken = !address || failed === address;
  const shown = isBroken ? errorPic && pictureOf(errorPic) : source;
  if (!shown) return <span style={{ display: 'block', ...style }} />;
  return (
    <img
      src={shown}
      alt=""
      draggable={false}
      decoding="async"
      style={{ display: 'block', objectFit: 'fill', ...style }}
      onError={() => setFailed(address)}
    />
  );
}
