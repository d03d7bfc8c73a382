import { NvrAppBar, WidgetButton, WidgetImage } from '@/ui_kit';
import '../wallet.css';
import './purse-view.css';

interface Props {
  title: string;
  /** With its sign. */
  balance: string;
  balanceName: string;
  onWithdraw: () => void;
  rows: { name: string; onTap: () => void }[];
}

/** What is in a purse, and what can be done with it. */
export function PurseView({ title, balance, balanceName, onWithdraw, rows }: Props) {
  return (
    <div className="page wallet-page">
      {NvrAppBar.titleAppbar(title)}
      <main>
        <section className="wallet-card purse-balance">
          <strong>{balance}</strong>
          <p>{balanceName}</p>
          <div>{WidgetButton.bottomButton(onWithdraw, '去提现')}</div>
        </section>
        <section className="wallet-card purse-rows">
          {rows.map(({ name, onTap }) => (
            <button key={name} type="button" onClick={onTap}>
              {name}
              {WidgetImage.asset('images/common_to_right.png')}
            </button>
          ))}
        </section>
      </main>
    </div>
  );
}
