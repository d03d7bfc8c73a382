import { SwipeAction } from 'antd-mobile';
import type { Action, SwipeActionRef } from 'antd-mobile/es/components/swipe-action';
import { createContext, useCallback, useContext, useRef, useState, type ReactNode } from 'react';
import { useBackHandler } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import './SwipeRows.css';

/** Tells the rows beside it that this one moves aside. */
const TellOpened = createContext<(row: SwipeActionRef | null) => void>(() => undefined);

/** Rows that move aside to show what can be done with them: one at a time, and the back key closes it first. */
export function SwipeRows({ className = '', children }: { className?: string; children: ReactNode }) {
  const rows = useRef<HTMLDivElement>(null);
  const open = useRef<SwipeActionRef>(null);
  const [openings, setOpenings] = useState(0);
  const tellOpened = useCallback((row: SwipeActionRef | null) => {
    if (open.current !== row) open.current?.close();
    open.current = row;
    setOpenings((former) => former + 1);
  }, []);
  const closeOpen = () => {
    const isAside = [...rows.current!.querySelectorAll('.adm-swipe-action')].some(isOpen);
    if (isAside) open.current?.close();
    return isAside;
  };
  return (
    <div ref={rows} className={`swipe-rows ${className}`}>
      <TellOpened value={tellOpened}>{children}</TellOpened>
      {openings > 0 && <BackHandler key={openings} onBack={closeOpen} />}
    </div>
  );
}

/** Who came last hears the back key first: so it is mounted anew for each row that opens. */
function BackHandler({ onBack }: { onBack: () => boolean }) {
  useBackHandler(onBack);
  return null;
}

/** A row that was pushed back by hand tells nobody; its place does. */
const isOpen = (row: Element) => row.getBoundingClientRect().left - row.querySelector('.adm-swipe-action-content')!.getBoundingClientRect().left > 1;

/** The actions show when the row is swiped to the left. */
export function SwipeRow({ actions, children }: { actions: Action[]; children: ReactNode }) {
  const tellOpened = useContext(TellOpened);
  const row = useRef<SwipeActionRef>(null);
  // The next row may move up under the finger.
  const onAction = () => overlay.settle();
  return (
    <SwipeAction ref={row} rightActions={actions} onAction={onAction} onActionsReveal={() => tellOpened(row.current)}>
      {children}
    </SwipeAction>
  );
}
