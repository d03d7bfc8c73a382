import type { ReactElement } from 'react';
import { homeApi } from '@/api_repository';
import { outcomeOf } from '@/core/ask';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { RobotAnswerMessageModel } from '../../messages/payloads';
import type { CardBuilder } from '../card';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { SidedCard } from '../SidedCard';
import './basic.css';

/** The automatic answers to frequent questions. A message only names the entry; its text is asked for. */
export class RobotMessage {
  static readonly build: CardBuilder = (json) => RobotMessage.robotAnswerMessage(RobotAnswerMessageModel.fromJson(json).qaId ?? 0);

  static async robotAnswerMessage(qaId: number): Promise<ReactElement> {
    const reply = await RobotMessage.getQaReply(qaId);
    return (
      <SidedCard side="left" avatar="robot">
        <div className="bubble robot-answer" style={NvrSystemMessage.decoration('#FFFFFF')}>
          <SafeHtml html={reply} />
        </div>
      </SidedCard>
    );
  }

  /** Empty when there is none, for whatever reason. */
  static async getQaReply(qaId: number): Promise<string> {
    const outcome = await outcomeOf(() => homeApi.getQaReply(qaId));
    return ('answer' in outcome && outcome.answer.data?.reply) || '';
  }
}
