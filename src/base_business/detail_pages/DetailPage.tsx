import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { ask, networkText, type Answer } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { PageCommonEmpty } from '../empty/PageCommonEmpty';
import { PageCommonRetry } from '../empty/PageCommonRetry';
import './detail-pages.css';

interface Props<T> {
  title: string;
  /** Of what is shown; without one there is nothing to ask for. */
  id: number | undefined;
  load: (id: number) => Promise<Answer & { data?: T }>;
  /** An answer without data says that there is nothing to show; otherwise it counts as a failure. */
  canBeEmpty?: boolean;
  /** The cards of the page; `detail-card` is their class. */
  children: (data: T) => ReactNode;
}

/** One record, to be read. Nothing is shown in its place: a page that could not be loaded offers to try again. */
export function DetailPage<T>({ title, id, load, canBeEmpty = false, children }: Props<T>) {
  const latestLoad = useRef(load);
  const [answer, setAnswer] = useState<{ data?: T | null }>();
  const reload = useCallback(() => {
    if (id) void dataOf(() => latestLoad.current(id), canBeEmpty).then((data) => setAnswer({ data }));
  }, [id, canBeEmpty]);
  useEffect(reload, [reload]);
  return (
    <div className="detail-page">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      {(!id || answer?.data === null) && <PageCommonEmpty />}
      {answer?.data && <main className="detail-cards">{children(answer.data)}</main>}
      {answer && answer.data === undefined && <PageCommonRetry onRetry={reload} />}
    </div>
  );
}

/** Null when there is none, nothing when the server hasn't told. */
async function dataOf<T>(load: () => Promise<Answer & { data?: T }>, canBeEmpty: boolean): Promise<T | null | undefined> {
  const answer = await ask(load, { loading: true });
  if (!answer || answer.data) return answer?.data;
  if (canBeEmpty) return null;
  overlay.showToast(networkText);
  return undefined;
}
