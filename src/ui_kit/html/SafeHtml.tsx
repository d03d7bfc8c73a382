import { lazyComponent } from '@/core/lazyComponent';

interface Props {
  html: string;
  className?: string;
}

const SanitisedHtml = lazyComponent<Props>(async () => (await import('./SanitisedHtml')).SanitisedHtml);

/** The one way for HTML from outside into the page. Scripts, styles of the whole page and forms don't get through. */
export function SafeHtml(props: Props) {
  return <SanitisedHtml {...props} />;
}
