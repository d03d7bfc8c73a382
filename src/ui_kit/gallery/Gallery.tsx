/*
 * Turns each name into a button that pushes it on the navigator; names are also the React keys, so
 * they must be unique.
 */
import { nav } from '@/core/navigation';
import { TitleWidget } from '../bars/TitleWidget';
import './gallery.css';

export function Gallery({ names }: { names: string[] }) {
  return (
    <div className="gallery">
      <TitleWidget title="UI kit" hideBack />
      {names.map((name) => (
        <button key={name} type="button" className="gallery-entry" onClick={() => void nav.push(name)}>
          {name}
        </button>
      ))}
    </div>
  );
}
