import { observer } from 'mobx-react-lite';
import { memo, PureComponent, type CSSProperties, type ReactNode } from 'react';
import { logger } from '@/core/log/logger';
import { RefreshList } from '@/ui_kit';
import type { IMWrapperMessage } from '../messages/MessageFilter';
import { chatMode, hasEndButton } from './chatModes';
import { useChat } from './useChat';

/** The messages, standing on the newest one: older pages and a rising keyboard leave what is being read in its place. */
export const MessageList = observer(function MessageList() {
  const chat = useChat();
  return (
    <RefreshList
      ref={(scroller) => {
        chat.scroller = scroller;
      }}
      className={hasEndButton(chat) ? 'message-list message-list-above-button' : 'message-list'}
      list={{ refresh: chat.showType === chatMode.archive ? undefined : chat.refresh }}
      standsOnEnd
    >
      <Messages />
    </RefreshList>
  );
});

/** The rows come in blocks: an arriving message renders the last block only, and a block out of sight isn't laid out. */
const Messages = observer(function Messages() {
  const blocks = blocksOf(useChat().filter.messageList);
  return (
    <div role="log">
      {blocks.map((block) => (
        <MessageBlock key={block.id} messages={block.messages} />
      ))}
    </div>
  );
});

const blockSize = 32;

interface Block {
  id: number;
  messages: IMWrapperMessage[];
}

/** The keys decide, so that neither older nor newer messages shift the blocks. */
function blocksOf(messages: IMWrapperMessage[]): Block[] {
  const blocks: Block[] = [];
  for (const message of messages) {
    const id = Math.floor(message.key / blockSize);
    const last = blocks.at(-1);
    if (last?.id === id) last.messages.push(message);
    else blocks.push({ id, messages: [message] });
  }
  return blocks;
}

const MessageBlock = memo(
  function MessageBlock({ messages }: Pick<Block, 'messages'>) {
    return (
      <div className="message-block" style={{ '--rows': messages.length } as CSSProperties}>
        {messages.map((message) => (
          <MessageRow key={message.key} card={message.card} />
        ))}
      </div>
    );
  },
  (one, other) => one.messages.length === other.messages.length && one.messages.every((message, index) => message === other.messages[index]),
);

/** A card that can't be drawn costs only its own row. */
class MessageRow extends PureComponent<Pick<IMWrapperMessage, 'card'>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    logger.error('a message can not be drawn', error);
  }

  override render(): ReactNode {
    const { card } = this.props;
    return card && !this.state.hasFailed && <div className="message-row">{card}</div>;
  }
}
