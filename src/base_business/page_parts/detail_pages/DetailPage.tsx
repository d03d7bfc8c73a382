import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { ask, networkText, type Answer } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { PageCommonEmpty } from '../empty/PageCommonEmpty';
import { PageCommonRetry } from '../empty/PageCommonRetry';

interface Props<T> {
  title: string;
  /** Of what is shown; without one there is nothing to ask for. */
  id: number | undefined;
  load: (id: number) => Promise<Answer & { data?: T }>;
  /** An answer without data says that there is nothing to show; otherwise it counts as a failure. */
  canBeEmpty?: boolean;
  /** The text of the indicator, where it isn't the usual one. */
  loading?: string;
  /** The cards of the page; `detail-card` is their class. `reload` is for those that change the record. */
  children: (data: T, reload: () => void) => ReactNode;
}

/** One record, to be read. Nothing is shown in its place: a page that could not be loaded offers to try again. */
export function DetailPage<T>({ title, id, load, canBeEmpty = false, loading, children }: Props<T>) {
  const [loadOne] = useState(() => load);
  const [answer, setAnswer] = useState<{ data?: T | null }>();
  const reload = useCallback(() => {
    if (!id) return;
    const asked = dataOf(() => loadOne(id), canBeEmpty, loading);
    // What is on the screen stays when it can't be loaded again.
    void asked.then((data) => setAnswer((former) => ({ data: data === undefined ? former?.data : data })));
  }, [id, loadOne, canBeEmpty, loading]);
  useEffect(reload, [reload]);
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      {(!id || answer?.data === null) && <PageCommonEmpty />}
      {answer?.data && <main className="page-cards">{children(answer.data, reload)}</main>}
      {answer && answer.data === undefined && <PageCommonRetry onRetry={reload} />}
    </div>
  );
}

/** Null when there is none, nothing when the server hasn't told. */
async function dataOf<T>(load: () => Promise<Answer & { data?: T }>, canBeEmpty: boolean, loading: string | true = true): Promise<T | null | undefined> {
  const answer = await ask(load, { loading });
  if (!answer || answer.data) return answer?.data;
  if (canBeEmpty) return null;
  overlay.showToast(networkText);
  return undefined;
}
