import type { ReactNode } from 'react';
import { OrderTabStatus } from '@/base_business/enumerations';
import { useBlocState } from '@/core/bloc';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import type { CountsBloc } from './CountsBloc';
import './orders.css';

interface Props {
  title: string;
  /** Of the new orders, those in service and those that have ended. */
  names: [string, string, string];
  counts: CountsBloc;
  keepsAlive?: boolean;
  /** Draws the list of a tab. */
  children: (tab: OrderTabStatus) => ReactNode;
}

/** The page of one paid service, with its orders by how far they are. */
export function OrderPage({ title, names: [created, processing, ended], counts: bloc, keepsAlive, children }: Props) {
  const { counts } = useBlocState(bloc);
  const tabs = [
    { label: withCount(created, counts?.newServerCount), page: children(OrderTabStatus.tabCreate) },
    { label: withCount(processing, counts?.inServerCount), page: children(OrderTabStatus.tabProcessing) },
    { label: ended, page: children(OrderTabStatus.tabComplete) },
  ];
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      <TabPages tabs={tabs} keepsAlive={keepsAlive} />
    </div>
  );
}

export const withCount = (name: string, count = 0): string => (count ? `${name} (${count})` : name);
