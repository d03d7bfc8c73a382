/*
 * Holds the small building blocks of the kit: style objects for backgrounds and borders, rows of
 * two to four parts, and a few finished pieces such as the patient counts and the removable chip.
 * The style methods return plain CSSProperties that a caller can spread into its own style. The
 * row methods only place what they are given, and their classes say which part keeps its width and
 * which one grows. No method keeps state, so everything shown comes from the arguments.
 */
import type { CSSProperties, ReactElement, ReactNode } from 'react';
import { overlay } from '@/core/overlay';
import { S, W } from '@/core/screen';
import { WidgetImage } from '../pictures/WidgetImage';
import { length, lengthIfGiven, type Size } from '../styles/size';
import { WidgetBgDecorationTool } from '../styles/WidgetBgDecorationTool';
import { WidgetText } from '../texts/WidgetText';
import './layout.css';

/**
 * The soft grey caption shared by the name in layoutRowLeftRightText and the captions of
 * layoutFourStat, so that both keep one size and colour.
 */
const label = (text: string) => WidgetText.getTextNormal(text, { color: 'var(--text-soft)', fontSize: S(14) });

export class WidgetSmall {
  static bgRadius(color: string, radius: Size): CSSProperties {
    return WidgetBgDecorationTool.bgRadius(color, radius);
  }

  /**
   * The background is fixed to white here, while bgRadiusBottom takes its colour from the caller.
   */
  static bgRadiusTop(horizontal: Size, vertical: Size): CSSProperties {
    return WidgetBgDecorationTool.bgRadiusOnlyTop(horizontal, vertical, '#fff');
  }

  static bgRadiusBottom(horizontal: Size, vertical: Size, color: string): CSSProperties {
    const [h, v] = [length(horizontal), length(vertical)];
    // CSS lists the corners from the top left clockwise, with horizontal radii before the slash
    // and vertical ones after it. With 12px and 8px this gives 0 0 12px 12px / 0 0 8px 8px: square
    // at the top, elliptical at the bottom.
    return { background: color, borderRadius: `0 0 ${h} ${h} / 0 0 ${v} ${v}` };
  }

  static bgRadiusCircleWithBorder(
    radius: Size,
    { borderColor = 'var(--outline)', color = 'transparent', width = '1px' }: { borderColor?: string; color?: string; width?: Size } = {},
  ): CSSProperties {
    // A radius of half the height gives a pill, which is how WidgetRedCount uses it. The default
    // fill is transparent, so only the border shows.
    return { background: color, border: `${length(width)} solid ${borderColor}`, borderRadius: length(radius) };
  }

  static bgRadiusGradientVer(): CSSProperties {
    // The gradient passes as a colour, so the result has to end up in background; background-color
    // takes no gradient.
    return WidgetBgDecorationTool.bgRadius('linear-gradient(#FFFFFF, #E0FFF2)', 22);
  }

  /** The right view, a state or a button, keeps its width; the left one has the rest. */
  static layoutRowLeftRightWidget(left: ReactNode, right: ReactNode): ReactElement {
    return (
      <div className="kit-row kit-row-spread">
        <div className="kit-pair">{left}</div>
        <div className="kit-end">{right}</div>
      </div>
    );
  }

  static layoutRowLeftLeftRight(height: Size, left1: ReactNode, left2: ReactNode, right: ReactNode): ReactElement {
    return (
      <div className="kit-row kit-row-spread" style={{ height: length(height) }}>
        <div className="kit-pair">
          {left1}
          {left2}
        </div>
        <div className="kit-end">{right}</div>
      </div>
    );
  }

  /** The left pair is the label: it never shrinks. With `isRightExpand` the right pair takes all the rest of the width. */
  static layoutRowLeftLeftRightRight(
    left1: ReactNode,
    left2: ReactNode,
    right1: ReactNode,
    right2: ReactNode,
    { isRightExpand = false } = {},
  ): ReactElement {
    // Both pairs are always drawn, even around empty parts; isRightExpand only adds kit-grow to
    // the right one.
    return (
      <div className="kit-row kit-row-spread">
        <div className="kit-pair kit-pair-label">
          {left1}
          {left2}
        </div>
        <div className={isRightExpand ? 'kit-pair kit-pair-value kit-grow' : 'kit-pair kit-pair-value'}>
          {right1}
          {right2}
        </div>
      </div>
    );
  }

  static layoutRowLeftRightText(name: string, value: string): ReactElement {
    // The roles are turned round against layoutRowLeftRightWidget: here the name at the left has
    // the class that keeps its width, and the value grows and is aligned to the right.
    return (
      <div className="kit-row kit-row-spread kit-row-top">
        <div className="kit-end">{label(name)}</div>
        <div className="kit-grow" style={{ textAlign: 'right' }}>
          {WidgetText.getTextNormalMaxLine(value, 'var(--text)', S(14))}
        </div>
      </div>
    );
  }

  static layoutRowLeftLeftText(name: string, nameWidth: Size, value: string): ReactElement {
    // A nameWidth of the number 0 means no fixed width, so the column is as wide as the name; any
    // other size goes through length. flex none keeps a long value from squeezing the name.
    return (
      <div className="kit-row kit-row-top">
        <div style={{ flex: 'none', width: nameWidth === 0 ? undefined : length(nameWidth), marginRight: W(31) }}>{WidgetText.getTextNormalMaxLine(name, 'var(--text-soft)', S(14))}</div>
        <div className="kit-grow">{WidgetText.getTextNormal(value, { color: 'var(--text)', fontSize: S(14), maxLines: 99 })}</div>
      </div>
    );
  }

  static layoutRowThreeLeftAndExpand(first: ReactNode, second: ReactNode, middle: ReactNode, { right1 }: { right1?: ReactNode } = {}): ReactElement {
    return (
      <div className="kit-row kit-row-top">
        {first}
        {second}
        <div className="kit-grow">{middle}</div>
        {right1}
      </div>
    );
  }

  /** The doctor's patients: all, active today, in consultation. */
  static layoutFourStat(height: Size, total: number, activeToday: number, consulting: number): ReactElement {
    // Each tint is the tile's colour with the alpha 0C, which is 12 of 255 or about 5 percent, so
    // the number stands out on a pale ground of its own hue. The names also serve as React keys
    // and must differ. The counts are shown as given, and a 0 appears as 0.
    const tiles = [
      { name: '患者总数', count: total, color: 'var(--green)', tint: '#1AB2700C' },
      { name: '今日活跃', count: activeToday, color: 'var(--orange)', tint: '#FF82000C' },
      { name: '问诊患者', count: consulting, color: 'var(--blue)', tint: '#1890FF0C' },
    ];
    return (
      <div className="four-stat" style={{ height: length(height) }}>
        {tiles.map(({ name, count, color, tint }) => (
          <div key={name} className="four-stat-tile">
            <span className="four-stat-count" style={{ background: tint, color }}>
              {count}
            </span>
            {label(name)}
          </div>
        ))}
      </div>
    );
  }

  /** The inside of a small button; the caller makes it tappable. */
  static btnLeftIconRightText(decoration: CSSProperties, height: Size, icon: string, text: ReactNode, { width }: { width?: Size } = {}): ReactElement {
    // The decoration is spread first, so height and width from the arguments replace any that it
    // brings along.
    return (
      <span className="icon-text-button" style={{ ...decoration, height: length(height), width: lengthIfGiven(width) }}>
        {WidgetImage.asset(icon)}
        {text}
      </span>
    );
  }

  /** A chip that can be taken away. */
  static iconRedDotWidgetText(onDelete: () => void, child: ReactNode, { isHideRedDot = false } = {}): ReactElement {
    // Settling comes before onDelete, because the caller may take the chip away within that call
    // and the next one would already lie in its place.
    const remove = () => {
      // The next chip moves up under the finger.
      overlay.settle();
      onDelete();
    };
    // With isHideRedDot the button is not rendered at all, so the child stays as it is and cannot
    // be removed from here.
    return (
      <div className="red-dot">
        {child}
        {!isHideRedDot && (
          <button type="button" className="red-dot-delete" aria-label="删除" onClick={remove}>
            {WidgetImage.asset('images/common_red_dot_delete.png')}
          </button>
        )}
      </div>
    );
  }

  static genDividerDot(): ReactElement {
    return (
      <div className="dot-divider">
        <span />
      </div>
    );
  }
}
