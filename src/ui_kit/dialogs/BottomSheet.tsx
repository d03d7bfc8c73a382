import type { ReactNode } from 'react';
import { useRoute } from '@/core/navigation';
import { WidgetImage } from '../pictures/WidgetImage';
import './dialogs.css';

/** For `nav.openDialog`: a sheet that rises from the lower edge, under a title and the cross that closes it. */
export function BottomSheet({ title, children }: { title: string; children: ReactNode }) {
  const route = useRoute();
  return (
    <section className="bottom-sheet">
      <header>
        <h2>{title}</h2>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          {WidgetImage.asset('images/common_close_black_icon.png')}
        </button>
      </header>
      {children}
    </section>
  );
}
