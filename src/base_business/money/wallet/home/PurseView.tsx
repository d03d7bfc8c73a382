/*
 * Displays a purse as a balance card with a withdrawal button, and a list of rows below it. It
 * keeps no state: texts and handlers come from the caller, which also decides what a tap leads to.
 */
import { NvrAppBar, WidgetButton } from '@/ui_kit';
import { FormRow, RowValue } from '@/ui_kit/lists/FormRow';
import './purse-view.css';

interface Props {
  title: string;
  /** With its sign. */
  balance: string;
  balanceName: string;
  onWithdraw: () => void;
  /**
   * The name also serves as the React key, so it must be unique within the list.
   */
  rows: { name: string; onTap: () => void }[];
}

/** What is in a purse, and what can be done with it. */
export function PurseView({ title, balance, balanceName, onWithdraw, rows }: Props) {
  return (
    <div className="page">
      {NvrAppBar.titleAppbar(title)}
      <main className="page-cards">
        <section className="detail-card purse-balance">
          <strong>{balance}</strong>
          <p>{balanceName}</p>
          <div>{WidgetButton.bottomButton(onWithdraw, '去提现')}</div>
        </section>
        <section className="row-card">
          {rows.map(({ name, onTap }) => (
            <FormRow key={name} hasArrow onTap={onTap}>
              <RowValue>{name}</RowValue>
            </FormRow>
          ))}
        </section>
      </main>
    </div>
  );
}
