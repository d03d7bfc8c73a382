import { useState, type ReactNode } from 'react';
import { TitleWidget } from '../bars/TitleWidget';
import './gallery.css';

interface GallerySectionProps {
  title: string;
  /** Gets `report`, for the callbacks of what is shown; the reports stand in a log at the end of the page. */
  children: (report: (...values: unknown[]) => void) => ReactNode;
}

export function GallerySection({ title, children }: GallerySectionProps) {
  const [reports, setReports] = useState<string[]>([]);
  const report = (...values: unknown[]) => setReports((earlier) => [...earlier, values.map((value) => JSON.stringify(value)).join(' ')]);
  return (
    <div className="gallery">
      <TitleWidget title={title} />
      {children(report)}
      <ol className="gallery-log" role="log" aria-label="reports">
        {reports.map((line, index) => (
          <li key={index}>{line}</li>
        ))}
      </ol>
    </div>
  );
}

/** One piece of the kit under its name. */
export function Exhibit({ name, children }: { name: string; children: ReactNode }) {
  return (
    <section className="gallery-exhibit" aria-label={name}>
      <h2>{name}</h2>
      {children}
    </section>
  );
}
