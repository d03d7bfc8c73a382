/*
 * Draws a sectioned patient list as one long run of rows, with the look of a row left to the
 * caller. The sections of the list are flattened into title rows and patient rows, which
 * `LongList` takes as its items. Without sections only the placeholder remains.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { PatientEntity } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { ListPlaceholder } from '@/base_business/page_parts/paged_lists/ListPlaceholder';
import type { Answer } from '@/core/ask';
import { LongList, RefreshList } from '@/ui_kit';
import type { SectionedPatients } from './SectionedPatients';
import './PatientSections.css';

interface Props<A extends Answer> {
  list: SectionedPatients<A>;
  /** Draws the row of a patient. */
  children: (patient: PatientEntity) => ReactNode;
}

/**
 * Told apart by whether `title` is present, so a patient row must not get a field of that name.
 */
type Row = { title: string } | { patient: PatientEntity; isFirst: boolean; isLast: boolean };

/**
 * Sections A with two patients and B with one give five rows: title A, a first, a last, title B,
 * and one that is first and last at once.
 */
const rowsOf = (sections: Map<string, PatientEntity[]>): Row[] =>
  [...sections].flatMap(([title, patients]) => [
    { title },
    ...patients.map((patient, index) => ({ patient, isFirst: index === 0, isLast: index === patients.length - 1 })),
  ]);

/** A list of patients under the titles of their sections, each section a card. */
export const PatientSections = observer(function PatientSections<A extends Answer>({ list, children }: Props<A>) {
  // Read inside the observer, so a change of this computed map draws the rows anew.
  const { sections } = list;
  return (
    <RefreshList list={list}>
      {sections.size > 0 && (
        <div className="patient-sections">
          <LongList items={rowsOf(sections)} rowHeight={68}>
            {(row) =>
              'title' in row ?
                <h2>{row.title}</h2>
              : <div className="patient-sections-row" data-first={row.isFirst} data-last={row.isLast}>
                  {children(row.patient)}
                </div>
            }
          </LongList>
        </div>
      )}
      <ListPlaceholder list={list}>
        <PageCommonEmpty kind={1} />
      </ListPlaceholder>
    </RefreshList>
  );
});
