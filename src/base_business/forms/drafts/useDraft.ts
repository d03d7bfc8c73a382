import { createElement, useCallback, useEffect, useState } from 'react';
import { nav, useBackHandler, useRoute, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { askFirst } from '@/ui_kit/dialogs/askFirst';
import { OpenDeeds } from '../sent_once/OpenDeeds';
import { askWhose } from './askWhose';
import { Draft, type DraftedForm } from './Draft';
import { RestoredNote } from './RestoredNote';

interface Options<F> {
  /**
   * The form and whom it is for, with all ids that tell him from others: "report of order 17". A page that belongs to another
   * form puts that one's name and a slash in front, and ends with it. What is sent once under the same name is given up with the form.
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
  useEffect(() => {
    const stop = draft.follow();
    // What still changes while the page moves out isn't the doctor's.
    void route.result.then(() => {
      stop();
      // He has emptied it by hand.
      if (!draft.isChanged) new OpenDeeds().giveUp(of);
    });
    return stop;
  }, [draft, route, of]);
  const forget = useCallback(() => {
    draft.forget();
    route.setNote(undefined);
  }, [draft, route]);
  const clear = useCallback(() => {
    draft.clear();
    route.setNote(undefined);
  }, [draft, route]);
  useEffect(() => {
    if (isBeside || !draft.isRestored) return;
    const onClear = () => {
      clear();
      // What moves up now isn't meant by a second tap.
      overlay.settle();
    };
    route.setNote(createElement(RestoredNote, { onClear }));
    if (draft.contested.length) void askWhose(draft, route);
  }, [draft, route, isBeside, clear]);
  useEffect(() => {
    // One that is opened again, by way of other pages, moves there: from both it could be sent twice.
    const former = places.get(of);
    if (former?.isOpen && former !== route) closeFormer(former, route, of, isBeside);
    places.set(of, route);
    return () => void (places.get(of) === route && places.delete(of));
  }, [of, route, isBeside]);
  /** Forgets the draft and closes the page, with this for who has opened it. */
  const finish = (result?: unknown) => {
    draft.forget();
    route.close(result);
  };
  const holds = () => {
    if (isKeptSilently || nav.isBlocked() || !draft.isChanged) return false;
    askFirst('修改尚未保存，确定放弃？', finish);
    return true;
  };
  useBackHandler(holds);
  const leave = () => {
    if (!holds()) route.close();
  };
  return { form: draft.form, isChanged: () => draft.isChanged, leave, finish, forget, clear };
}

/** What the former page had opened goes with it, such as a picker: it would give its result to nobody. */
function closeFormer(former: Route, route: Route, of: string, isBeside: boolean): void {
  const open = nav.routes.filter(({ isOpen }) => isOpen);
  const above = open.slice(open.indexOf(former) + 1);
  const isOtherForm = (one: Route) => [...places].some(([name, place]) => place === one && !name.startsWith(`${of}/`));
  // Pages over a chat or a sheet are no part of it, nor is that of a notification, with what he went on to from there.
  const isElsewhere = (one: Route) => !one.isDialog && (isBeside || route.isDialog || !!one.name?.includes('web_view') || isOtherForm(one));
  const end = above.findIndex((one) => one === route || isElsewhere(one));
  // A call goes on.
  const opened = above.slice(0, end).filter(({ closesOnBack }) => closesOnBack);
  for (const one of [former, ...opened].reverse()) one.close();
}
