import type { ReactNode } from 'react';
import { Avatar, type AvatarType } from './Avatar';
import './SidedCard.css';

interface Props {
  /** The other party speaks on the left, the doctor on the right. */
  side: 'left' | 'right';
  avatar?: AvatarType;
  children: ReactNode;
}

/** What somebody says, beside his picture. */
export function SidedCard({ side, avatar = side === 'left' ? 'patient' : 'doctor', children }: Props) {
  return (
    <div className={`sided-card sided-card-${side}`}>
      <Avatar type={avatar} />
      {children}
    </div>
  );
}
