/*
 * Tells that the patient has rated the service, and fetches the rating when the link is tapped.
 * The message itself carries just the order's id.
 */
import { orderApi } from '@/api_repository';
import type { QueryEvaluateDataModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';
import type { CommentModel } from '../../messages/payloads';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { TapText } from '../frame/TapText';
import { CommentSheet } from './CommentSheet';

export class CommentMessage {
  static readonly commentMessage = ({ message: { orderId = 0 } }: { message: CommentModel }) =>
    NvrSystemMessage.systemMessageSendByUser(
      <>
        患者已为您的服务做出评价
        <br />
        <TapText onTap={() => void CommentMessage.getData(orderId)}>查看评价</TapText>
      </>,
    );

  static async getData(orderId: number): Promise<void> {
    const evaluate = async () => {
      // Gives ask a code and a msg even when the answer lacks them.
      const { code = -1, msg = '', data } = await orderApi.queryEvaluate(orderId);
      return { code, msg, data };
    };
    const answer = await ask(evaluate, { loading: true });
    // Without an answer nothing opens; an answer without data still opens the sheet, which then
    // shows no rating.
    if (answer) showComment(answer.data);
  }
}

const showComment = (comment?: QueryEvaluateDataModel) => void nav.openDialog(() => <CommentSheet comment={comment} />);
