import type { ReactNode } from 'react';
import type { Keyed } from '@/core/list';
import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import './prescriptions.css';

interface Props<T> {
  chips: readonly Keyed<T>[];
  textOf: (value: T) => string;
  /** Gets the chip's key. Without it they are only there to be read. */
  onDelete?: (key: number) => void;
  /** Stands behind the last one. */
  children?: ReactNode;
}

export function RemovableChips<T>({ chips, textOf, onDelete, children }: Props<T>) {
  return (
    <div className="removable-chips">
      {chips.map(({ key, value }) => (
        <div key={key}>
          {WidgetSmall.iconRedDotWidgetText(() => onDelete?.(key), WidgetButton.getBtnIllnessName(textOf(value)), { isHideRedDot: !onDelete })}
        </div>
      ))}
      {children}
    </div>
  );
}
