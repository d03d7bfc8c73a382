import { MoneyTile } from './MoneyTile';
import { withdrawalStatusOf } from './withdrawalStatus';

interface Props {
  status: number;
  /** Milliseconds since the epoch. */
  time: number;
  amount: number;
}

/** One withdrawal in a list of them. */
export function CardPayTile({ status, time, amount }: Props) {
  const { picture, text, sign } = withdrawalStatusOf(status);
  return <MoneyTile picture={picture} title={text} time={time} sign={sign} amount={amount} />;
}
