/*
 * Offers the kinds of processing and, below them, the ways of the chosen kind. It keeps no state:
 * both marks are worked out from code on each render, so a press shows only once the parent passes
 * the new code back. Pressing a kind chooses its first way, and a kind without ways does nothing.
 */
import type { ChildrenBean, ProcessTypeModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { WidgetImage } from '@/ui_kit';
import './herbal.css';

interface Props {
  types?: ProcessTypeModel;
  /** The chosen way's. */
  code?: string;
  onChosen: (way: ChildrenBean) => void;
}

/** What is to be made of the herbs: the kind, then the way. A choice that isn't offered is marked nowhere. */
export function BoilTypeWidget({ types, code, onChosen }: Props) {
  const kinds = types?.data ?? [];
  const kindAt = code ? DoctorHelper.getMedicineProcessTypeModelFirst(code, types) : undefined;
  const wayAt = DoctorHelper.getMedicineProcessTypeModelSecond(code, types);
  // Compared with undefined because position 0 is a valid kind. Without a known kind there are no
  // ways to show.
  const ways = kindAt === undefined ? [] : (kinds[kindAt]?.children ?? []);
  return (
    <section className="processing">
      <h3>
        {WidgetImage.asset('images/common_star_tip_icon.png')}
        请选择加工方式
      </h3>
      {kinds.length > 0 && (
        <>
          <div className="processing-chips processing-kinds">
            {kinds.map(({ desc, children }, position) => (
              <button key={position} type="button" aria-pressed={position === kindAt} onClick={() => children?.[0] && onChosen(children[0])}>
                {desc}
              </button>
            ))}
          </div>
          <div className="processing-chips processing-ways">
            {ways.map((way, position) => (
              <button key={position} type="button" aria-pressed={position === wayAt} onClick={() => onChosen(way)}>
                {way.desc}
              </button>
            ))}
          </div>
        </>
      )}
    </section>
  );
}
