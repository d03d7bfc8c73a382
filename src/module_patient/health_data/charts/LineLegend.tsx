/*
 * Shows a chart line's name beside a mark in its colour.
 */
import './charts.css';

export function LineLegend({ color, label }: { color: string; label: string }) {
  return (
    <span className="line-legend">
      <span style={{ color }} />
      {label}
    </span>
  );
}
