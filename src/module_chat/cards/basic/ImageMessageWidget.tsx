/*
 * Puts the same picture on the left or right side of a chat, with a spinner until it has loaded; a
 * tap opens it in the viewer.
 */
import { SpinLoading } from 'antd-mobile';
import { useState } from 'react';
import { NvrImageViewer } from '@/ui_kit';
import { usePictureAddress } from '@/ui_kit/pictures/usePictureAddress';
import type { ImageMessageModel } from '../../messages/payloads';
import { SidedCard } from '../SidedCard';
import './basic.css';

interface Props {
  message: ImageMessageModel;
}

export class ImageMessageWidget {
  static readonly leftImageMessage = ({ message }: Props) => (
    <SidedCard side="left">
      <Picture address={message.url ?? ''} />
    </SidedCard>
  );

  static readonly rightImageMessage = ({ message }: Props) => (
    <SidedCard side="right">
      <Picture address={message.url ?? ''} />
    </SidedCard>
  );
}

function Picture({ address }: { address: string }) {
  const source = usePictureAddress(address);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Only the picture vanishes here; the card around it still shows the avatar.
  if (!address || state === 'failed') return null;
  // The image is mounted while the spinner still shows, because its own `onLoad` ends the loading
  // state. The viewer is given the message's address, not the resolved `source`.
  return (
    <button
      type="button"
      className="message-picture"
      aria-label="查看图片"
      data-loading={state === 'loading'}
      onClick={() => NvrImageViewer.showImages([address], 0)}
    >
      {state === 'loading' && <SpinLoading color="#1AB370" />}
      {source && <img src={source} alt="" draggable={false} onLoad={() => setState('shown')} onError={() => setState('failed')} />}
    </button>
  );
}
