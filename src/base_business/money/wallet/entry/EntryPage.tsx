import { NvrAppBar } from '@/ui_kit';
import '../wallet.css';
import './entry.css';

interface Props {
  title: string;
  /** With its sign. */
  amount: string;
  amountName: string;
  rows: [name: string, value: string | undefined][];
}

/** One movement of money or score. */
export function EntryPage({ title, amount, amountName, rows }: Props) {
  return (
    <div className="page wallet-page">
      {NvrAppBar.titleAppbar(title)}
      <main>
        <section className="wallet-card entry">
          <strong>{amount}</strong>
          <p>{amountName}</p>
          <dl>
            {rows.map(([name, value]) => (
              <div key={name}>
                <dt>{name}</dt>
                <dd>{value}</dd>
              </div>
            ))}
          </dl>
        </section>
      </main>
    </div>
  );
}
