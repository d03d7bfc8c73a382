import createPurifier from 'dompurify';
import { useMemo } from 'react';
import './html.css';

const purifier = createPurifier(window);

// A link would otherwise put its page in the place of the app.
purifier.addHook('afterSanitizeAttributes', (element) => {
  if (!element.hasAttribute('href')) return;
  element.setAttribute('target', '_blank');
  element.setAttribute('rel', 'noopener noreferrer');
});

const rules = {
  USE_PROFILES: { html: true },
  FORBID_TAGS: ['style', 'form', 'input', 'textarea', 'select', 'button'],
  // They would take the app's own styles.
  FORBID_ATTR: ['class', 'id'],
};

export function SanitisedHtml({ html, className = '' }: { html: string; className?: string }) {
  const clean = useMemo(() => purifier.sanitize(html, rules), [html]);
  return <div className={`safe-html ${className}`} dangerouslySetInnerHTML={{ __html: clean }} />;
}
