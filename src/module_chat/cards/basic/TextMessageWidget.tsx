/*
 * Shows a chat text in a white bubble on the left or a green one on the right. Both tiles pass the
 * text, or an empty string when there is none, to TextContent, which cleans it and puts pictures
 * in place of emoji codes.
 */
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { SidedCard } from '../SidedCard';
import { IMConst } from '../../room/IMConst';
import type { TextMessageModel } from '../../messages/payloads';
import { pictureOf } from '@/ui_kit';
import './basic.css';

interface Props {
  message: TextMessageModel;
}

export class TextMessageWidget {
  static readonly leftTextMessageTile = ({ message }: Props) => (
    <SidedCard side="left">
      <div className="bubble" style={{ ...NvrSystemMessage.decoration('#fff'), color: 'var(--text)' }}>
        <TextContent text={message.text ?? ''} />
      </div>
    </SidedCard>
  );

  static readonly rightTextMessageTile = ({ message }: Props) => (
    <SidedCard side="right">
      <div className="bubble" style={{ ...NvrSystemMessage.decoration('var(--green)'), color: '#fff' }}>
        <TextContent text={message.text ?? ''} />
      </div>
    </SidedCard>
  );
}

function TextContent({ text }: { text: string }) {
  // Other markup stays as visible text, since React escapes it.
  const plain = text.replaceAll('&nbsp;', ' ').replace(/<br>|<\/?p>/g, '');
  // The capture group makes split keep the codes: 'a[b]c' gives 'a', '[b]', 'c'. A code missing
  // from imEmojis stays as typed.
  return (
    <span className="message-text">
      {plain.split(/(\[\w+\])/).map((piece, index) =>
        Object.hasOwn(IMConst.imEmojis, piece) ?
          <img key={index} src={pictureOf(IMConst.imEmojis[piece]!)} alt={IMConst.imEmojisTitle[piece]} draggable={false} />
        : piece,
      )}
    </span>
  );
}
