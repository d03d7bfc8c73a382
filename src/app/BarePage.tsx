import type { ReactNode } from 'react';
import { nav, useRoute } from '@/core/navigation';
import { TitleWidget } from '@/ui_kit/bars/TitleWidget';

/** Stands in for a page that can't be shown, and leads back: an iPhone has no key for it. */
export function BarePage({ children }: { children: ReactNode }) {
  const route = useRoute();
  return (
    <div className="bare-page">
      <TitleWidget isWhiteTheme hideBack={nav.lowest === route} />
      <main>{children}</main>
    </div>
  );
}
