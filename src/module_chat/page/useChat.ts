import { createContext, useContext } from 'react';
import type { ChatController } from './ChatController';

export const ChatContext = createContext<ChatController | undefined>(undefined);

/** The chat page that the calling card or bar stands in. */
export function useChat(): ChatController {
  const chat = useContext(ChatContext);
  if (!chat) throw new Error('useChat works only inside a chat page');
  return chat;
}
