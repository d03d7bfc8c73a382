import { lazy, Suspense } from 'react';

interface Props {
  html: string;
  className?: string;
}

const SanitisedHtml = lazy(async () => ({ default: (await import('./SanitisedHtml')).SanitisedHtml }));

/** The one way for HTML from outside into the page. Scripts, styles of the whole page and forms don't get through. */
export function SafeHtml(props: Props) {
  return (
    <Suspense fallback={null}>
      <SanitisedHtml {...props} />
    </Suspense>
  );
}
