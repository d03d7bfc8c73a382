import { useEffect, type ReactNode } from 'react';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { Status } from '@/base_business/enumerations';
import type { Answer } from '@/core/ask';
import { useBlocState } from '@/core/bloc';
import type { AnswerCubit } from './AnswerCubit';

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
