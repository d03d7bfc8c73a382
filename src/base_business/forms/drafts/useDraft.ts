import { createElement, useCallback, useEffect, useState } from 'react';
import { onLostAnswer } from '@/core/ask';
import { nav, useBackHandler, useRoute, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { agrees, askFirst } from '@/ui_kit/dialogs/askFirst';
import { Draft, type DraftedForm } from './Draft';
import { RestoredNote } from './RestoredNote';

interface Options<F> {
  /**
   * The form and whom it is for, with all ids that tell him from others: "report of order 17". A page that belongs to another
   * form puts that one's name and a slash in front, and ends with it.
   */
  of: string;
  create: () => F;
  /** Leaving asks whether the changes are given up, unless the form keeps them without a word. */
  isKeptSilently?: boolean;
  /** For the few drafts that a doctor finds again after he has signed out. */
  ownKey?: string;
  /** A line of text on a page of other things: it shows by itself what it holds. */
  isBeside?: boolean;
}

/** The page on which each draft stands. */
const places = new Map<string, Route>();

/**
 * A form that outlives its page, an expired sign-in and the app, until the server has it or the doctor gives it up.
 *
 *     const { form, leave, finish } = useDraft({ of: `address ${id}`, create: () => new AddressForm(address) });
 *     const save = async () => {
 *       if (await form.save()) finish();
 *     };
 *     return <>{NvrAppBar.titleAppbar('收货地址', { leftCallback: leave })}…
 */
export function useDraft<F extends DraftedForm>({ of, create, isKeptSilently = false, ownKey, isBeside = false }: Options<F>) {
  const route = useRoute();
  const [draft] = useState(() => new Draft(of, create, ownKey));
  useEffect(() => draft.follow(), [draft]);
  useEffect(() => onLostAnswer(draft.mayHaveArrived), [draft]);
  useEffect(() => {
    if (isBeside || !draft.isRestored) return;
    const startAnew = () => {
      draft.end();
      // What moves up now isn't meant by a second tap.
      overlay.settle();
      route.startAnew();
    };
    route.setNote(createElement(RestoredNote, { onStartAnew: startAnew }));
    if (draft.isContested) void askWhose(draft, route);
  }, [draft, route, isBeside]);
  useEffect(() => {
    // One that is opened again, by way of other pages, moves there: from both it could be sent twice.
    const former = places.get(of);
    if (former !== route) former?.close();
    places.set(of, route);
    return () => void (places.get(of) === route && places.delete(of));
  }, [of, route]);
  const holds = () => {
    if (isKeptSilently || nav.isBlocked() || !draft.isChanged) return false;
    askFirst('修改尚未保存，确定放弃？', () => {
      draft.end();
      route.close();
    });
    return true;
  };
  useBackHandler(holds);
  const leave = () => {
    if (!holds()) route.close();
  };
  const settle = useCallback(() => {
    draft.settle();
    route.setNote(undefined);
  }, [draft, route]);
  const empty = () => {
    draft.empty();
    route.setNote(undefined);
  };
  /** Ends the draft and closes the page, with this for who has opened it. */
  const finish = (result?: unknown) => {
    draft.end();
    route.close(result);
  };
  return { form: draft.form, isChanged: () => draft.isChanged, leave, finish, end: draft.end, settle, empty };
}

async function askWhose<F extends DraftedForm>(draft: Draft<F>, route: Route): Promise<void> {
  const isOwn = await agrees('您上次填写的内容，已在别处被修改。使用哪一份？', { buttons: ['别处修改的', '我填写的'] });
  if (isOwn) draft.chooseOwn();
  else if (isOwn === false) draft.chooseTheirs();
  // Undecided, the form could put one over the other.
  else route.close();
  if (!draft.isChanged) route.setNote(undefined);
}
