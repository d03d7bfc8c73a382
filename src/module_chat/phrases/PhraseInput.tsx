/*
 * Shows the doctor's own phrases and the system's in two tabs fed by one cubit. Both lists are
 * loaded when the panel appears, so changing tabs asks for nothing. The tabs differ in what a tap
 * does: a doctor's phrase goes to `onSelected`, a system phrase is sent to the room at once.
 */
import { SwipeAction } from 'antd-mobile';
import { useEffect, useState } from 'react';
import type { DataContentBean } from '@/api_repository/models';
import { useBlocState, useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit';
import { ChatCubit, phraseType } from './ChatCubit';
import './PhraseInput.css';

interface Props {
  roomId: number;
  /** Gets one of the doctor's own phrases, for him to go on writing. */
  onSelected: (phrase: string) => void;
}

/**
 * The order counts: index 0 shows `DoctorPhrases`, any other index `SystemPhrases`.
 */
const tabs = ['我的常用语', '系统常用语'];

export function PhraseInput({ roomId, onSelected }: Props) {
  const cubit = useOwned(() => new ChatCubit());
  const [tab, setTab] = useState(0);
  useEffect(() => {
    void cubit.getPhraseList(phraseType.system);
    void cubit.getPhraseList(phraseType.doctor);
  }, [cubit]);
  return (
    <section className="phrase-panel">
      <div role="tablist" className="phrase-tabs">
        {tabs.map((name, index) => (
          <button key={name} type="button" role="tab" aria-selected={index === tab} onClick={() => setTab(index)}>
            {name}
          </button>
        ))}
      </div>
      <div className="phrase-list">
        {tab === 0 ? <DoctorPhrases cubit={cubit} onSelected={onSelected} /> : <SystemPhrases cubit={cubit} roomId={roomId} />}
      </div>
    </section>
  );
}

function DoctorPhrases({ cubit, onSelected }: { cubit: ChatCubit } & Pick<Props, 'onSelected'>) {
  // Empty until the list has loaded, so at first only the add button shows.
  const phrases = useBlocState(cubit).doctor?.data.data ?? [];
  const add = async () => {
    await nav.push('/add_phrase');
    // The page that adds a phrase works with another cubit, so this one learns of it only by
    // asking again. That happens however the page was left.
    await cubit.getPhraseList(phraseType.doctor);
  };
  const remove = async ({ id, type }: DataContentBean) => {
    // Only type 11 may be deleted. A row of any type but 10 can be swiped, so this check still
    // stops, say, a type 0.
    if (type !== phraseType.own) return;
    await cubit.deletePhrase(id);
    // Deleting leaves the state alone; the row goes when the new list arrives without it.
    await cubit.getPhraseList(phraseType.doctor);
  };
  return (
    <>
      {phrases.map((phrase) => {
        const row = <PhraseRow title={phrase.title} onTap={() => onSelected(phrase.title)} />;
        // The doctor's phrases of type 10 can't be deleted, so they get no swipe action.
        if (phrase.type === phraseType.doctor) return <div key={phrase.id}>{row}</div>;
        const action = { key: 'delete', text: '删除', color: 'var(--red-tint)', onClick: () => void remove(phrase) };
        return (
          <SwipeAction key={phrase.id} rightActions={[action]}>
            {row}
          </SwipeAction>
        );
      })}
      <button type="button" className="phrase-row phrase-add" onClick={() => void add()}>
        {WidgetImage.asset('images/im_phrase_add.png')}
        新增常用语
      </button>
    </>
  );
}

function SystemPhrases({ cubit, roomId }: { cubit: ChatCubit } & Pick<Props, 'roomId'>) {
  const phrases = useBlocState(cubit).system?.data.data ?? [];
  if (phrases.length === 0) return <p className="phrase-empty">暂无系统常用语</p>;
  return phrases.map(({ id, title }) => <PhraseRow key={id} title={title} onTap={() => void cubit.sendPhrase(roomId, title)} />);
}

function PhraseRow({ title, onTap }: { title: string; onTap: () => void }) {
  return (
    <button type="button" className="phrase-row" onClick={onTap}>
      {title}
    </button>
  );
}
