export type StatusTexts = Record<string | number, [text: string, color: string]>;

/** Nothing for a status that the app doesn't know. */
export function StatusText({ texts, status }: { texts: StatusTexts; status: string | number }) {
  const [text, color] = texts[status] ?? [];
  return text ? <span style={{ color }}>{text}</span> : null;
}
