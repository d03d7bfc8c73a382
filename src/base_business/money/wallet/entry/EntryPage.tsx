/*
 * Lays out one entry as a page: a title bar, then a card with the amount, its name and labelled
 * rows. It loads and formats nothing, so money and score can share it.
 */
import { LabelledRows, type LabelledRow } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { NvrAppBar } from '@/ui_kit';
import './entry.css';

interface Props {
  title: string;
  /** With its sign. */
  amount: string;
  amountName: string;
  rows: LabelledRow[];
}

/** One movement of money or score. */
export function EntryPage({ title, amount, amountName, rows }: Props) {
  return (
    <div className="page">
      {NvrAppBar.titleAppbar(title)}
      <main className="page-cards">
        <section className="detail-card entry">
          <strong>{amount}</strong>
          <p>{amountName}</p>
          <LabelledRows rows={rows} />
        </section>
      </main>
    </div>
  );
}
