/**
 * Marks text as finished HTML, which `write` passes through unchanged while it escapes strings, so
 * nested templates are escaped once and not twice.
 */
export class Html {
  constructor(readonly source: string) {}
}

type Value = Html | string | number | undefined | false | Value[];

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

function write(value: Value): string {
  if (value instanceof Html) return value.source;
  if (Array.isArray(value)) return value.map(write).join('');
  // Lets a template write `condition && html`; 0 is still printed.
  if (value === undefined || value === false) return '';
  return String(value).replace(/[&<>"']/g, (sign) => escapes[sign]!);
}

/** Builds HTML; every value is escaped unless it is HTML itself. */
export function html(parts: TemplateStringsArray, ...values: Value[]): Html {
  return new Html(String.raw({ raw: parts }, ...values.map(write)));
}
