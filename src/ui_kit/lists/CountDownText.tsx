/*
 * A button that asks for an SMS code and, while its observed countdown runs, shows the seconds
 * left; it isn't disabled then, so `onTap` still fires.
 */
import { observer } from 'mobx-react-lite';
import type { CountdownController } from './CountdownController';
import './lists.css';

interface Props {
  countdown: CountdownController;
  onTap: () => void;
}

export const CountDownText = observer(function CountDownText({ countdown, onTap }: Props) {
  const { isRunning, seconds } = countdown;
  return (
    <button type="button" className="list-item-countdown" data-running={isRunning} onClick={() => onTap()}>
      {isRunning ? `已发送(${seconds})` : '获取验证码'}
    </button>
  );
});
