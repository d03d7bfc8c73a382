/*
 * Draws a PatientSelection as a page of rows to tick, with a bar that counts and confirms. The
 * selection holds all the state: the page opens it, shows rows in phase `ready` and a retry in
 * phase `failed`, and passes taps on to `toggle`. A toggle replaces the `chosen` map, which is
 * what makes the count and the ticks redraw.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { PatientEntity } from '@/api_repository/models';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { SelectionBar } from '@/base_business/page_parts/selection_bar/SelectionBar';
import { LongList, NvrAppBar, RefreshList, ToastUtil } from '@/ui_kit';
import { PatientRow } from '../PatientRow';
import type { PatientSelection } from './PatientSelection';

interface Props {
  title: string;
  selection: PatientSelection;
  /** In place of closing the page. */
  onBack?: () => void;
  /** Gets who was chosen, in that order; never nobody. */
  onConfirm: (patients: PatientEntity[]) => void;
}

/** A page on which the doctor ticks patients. */
export const PatientChoice = observer(function PatientChoice({ title, selection, onBack, onConfirm }: Props) {
  const { phase, patients, chosen } = selection;
  // `void` drops the promise, because an effect may return nothing but a cleanup function. A
  // different selection object is opened in its turn.
  useEffect(() => void selection.open(), [selection]);

  const confirm = () => {
    // The check sits here because the bar can be tapped with nobody ticked. A Map keeps the order
    // of insertion, so the spread hands the patients on as they were ticked.
    if (chosen.size === 0) ToastUtil.show('请选择患者');
    else onConfirm([...chosen.values()]);
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar(title, { leftCallback: onBack })}
      <RefreshList list={{}}>
        {phase === 'ready' && (
          <LongList items={patients} rowHeight={68}>
            {(patient) => <Choice patient={patient} selection={selection} />}
          </LongList>
        )}
        {phase === 'failed' && <PageCommonRetry onRetry={() => void selection.open()} />}
      </RefreshList>
      <SelectionBar count={chosen.size} onConfirm={confirm} />
    </div>
  );
});

/**
 * The row callback doesn't run in the render that PatientChoice tracks, so a row has to observe
 * `isChosen` for itself or its tick would not follow a tap.
 */
const Choice = observer(function Choice({ patient, selection }: { patient: PatientEntity; selection: PatientSelection }) {
  return <PatientRow patient={patient} isChosen={selection.isChosen(patient)} onTap={() => selection.toggle(patient)} />;
});
