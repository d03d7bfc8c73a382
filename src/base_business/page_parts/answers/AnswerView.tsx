import { useEffect, type ReactNode } from 'react';
import type { Answer } from '@/core/ask';
import { useBlocState } from '@/core/bloc';
import { PageCommonRetry } from '../empty/PageCommonRetry';
import { Status } from '../../enumerations';
import type { AnswerCubit } from './AnswerCubit';
import './answers.css';

interface Props<A extends Answer> {
  cubit: AnswerCubit<A>;
  /** In the middle, while there is no answer. */
  waiting?: ReactNode;
  children: (answer: A) => ReactNode;
}

/** Asks when it first shows, and draws the answer; without a network it offers to ask again. */
export function AnswerView<A extends Answer>({ cubit, waiting, children }: Props<A>) {
  const { status, answer } = useBlocState(cubit);
  useEffect(() => void cubit.load(), [cubit]);
  if (answer) return children(answer);
  return <div className="answer-waiting">{status === Status.error ? <PageCommonRetry onRetry={() => void cubit.load()} /> : waiting}</div>;
}
