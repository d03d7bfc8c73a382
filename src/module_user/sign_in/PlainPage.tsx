/*
 * Puts a bar with a cross and an optional title above the page's content. The cross closes the
 * current route without a result, so an opener that awaits one must cope with getting none.
 */
import type { ReactNode } from 'react';
import { useRoute } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './PlainPage.css';

interface Props {
  title?: string;
  children: ReactNode;
}

/** A white page that a cross closes. */
export function PlainPage({ title = '', children }: Props) {
  const route = useRoute();
  return (
    <main className="plain-page">
      <header className="plain-page-bar">
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          {WidgetImage.asset('images/page_password_setting_dismiss.png')}
        </button>
        <span>{title}</span>
      </header>
      {children}
    </main>
  );
}
