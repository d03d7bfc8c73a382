/*
 * Draws a patient's name, sex and age in one line; it keeps no state and shows only its props.
 */
import './top-bars.css';

interface Props {
  name: string;
  /** 1 male, anything else female. */
  sex: number;
  age: number;
}

export function ChatTopPresStatusBar({ name, sex, age }: Props) {
  return (
    <p className="chat-top-bar">
      <b>{name}</b>
      <span className="chat-top-bar-patient">{`${sex === 1 ? '男' : '女'}  ${age}岁`}</span>
    </p>
  );
}
