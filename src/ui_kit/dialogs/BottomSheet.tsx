import type { ReactNode } from 'react';
import { nav, useRoute } from '@/core/navigation';
import { WidgetImage } from '../pictures/WidgetImage';
import './dialogs.css';

/** For `nav.openDialog`: a sheet that rises from the lower edge, under a title and the cross that closes it. */
export function BottomSheet({ title, children }: { title: string; children: ReactNode }) {
  const route = useRoute();
  // Like the back key, which asks first where something would get lost.
  const leave = () => {
    if (route.isOpen) nav.back();
  };
  return (
    <section className="bottom-sheet">
      <header>
        <h2>{title}</h2>
        <button type="button" aria-label="关闭" onClick={leave}>
          {WidgetImage.asset('images/common_close_black_icon.png')}
        </button>
      </header>
      {children}
    </section>
  );
}
