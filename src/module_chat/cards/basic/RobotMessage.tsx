import { DotLoading } from 'antd-mobile';
import { useEffect, useState } from 'react';
import { homeApi } from '@/api_repository';
import { outcomeOf } from '@/core/ask';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import type { RobotAnswerMessageModel } from '../../messages/payloads';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { SidedCard } from '../SidedCard';
import './basic.css';

/** The automatic answers to frequent questions. A message only names the entry; the card asks for its text. */
export class RobotMessage {
  static readonly robotAnswerMessage = ({ message }: { message: RobotAnswerMessageModel }) => <RobotAnswer qaId={message.qaId ?? 0} />;

  /** Empty when there is none, for whatever reason. */
  static async getQaReply(qaId: number): Promise<string> {
    const outcome = await outcomeOf(() => homeApi.getQaReply(qaId));
    return ('answer' in outcome && outcome.answer.data?.reply) || '';
  }
}

function RobotAnswer({ qaId }: { qaId: number }) {
  const [reply, setReply] = useState<string>();
  useEffect(() => void RobotMessage.getQaReply(qaId).then(setReply), [qaId]);
  if (reply === '') return null;
  return (
    <SidedCard side="left" avatar="robot">
      <div className="bubble robot-answer" style={NvrSystemMessage.decoration('#fff')}>
        {reply === undefined ? <DotLoading /> : <SafeHtml html={reply} />}
      </div>
    </SidedCard>
  );
}
