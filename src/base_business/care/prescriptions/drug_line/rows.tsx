/*
 * Builds the form rows for a drug line: a choice, a quantity and a number of days. The first two
 * hand a new value to a callback, while the days row writes straight into the controller it is
 * given. For a quantity such as '1-2片' the stepper gets 0 as its number and the written words as
 * its text.
 */
import type { ReactElement } from 'react';
import { digitsOnly, ShoppingSelectNumberWidget, TextInput, WidgetDialog, WidgetRowColumn, type TextEditingController } from '@/ui_kit';
import './drug-line.css';

/**
 * Shared by amount and dose, as both use quantityRow.
 */
const mostOfOne = 9999;

/** A value that is picked from a few. */
export const choiceRow = (label: string, value: string, options: readonly string[], onChosen: (option: string) => void): ReactElement =>
  WidgetRowColumn.genCommonRow(label, {
    value,
    tip: '请选择',
    // The options are readonly, so the dialog gets a copy.
    onClick: () => WidgetDialog.genBottomSelectDialog([...options], { selected: value, onChanged: onChosen }),
  });

/** A quantity from 1 up. One that came as words stays as it was written until the doctor changes it. */
export const quantityRow = (label: string, quantity: number | string, unitText: string | undefined, onChanged: (quantity: number) => void): ReactElement =>
  WidgetRowColumn.genCommonRow(label, {
    numberWidget: (
      <ShoppingSelectNumberWidget
        label={label}
        number={Number(quantity) || 0}
        text={String(quantity)}
        maxNumber={mostOfOne}
        isRetake
        onChanged={onChanged}
      />
    ),
    numberUnitWidget: unit(unitText),
  });

/**
 * Three digits at most, so 999 days is the longest cycle that can be typed.
 */
export const daysRow = (label: string, days: TextEditingController): ReactElement =>
  WidgetRowColumn.genCommonRow(label, {
    numberWidget: (
      <TextInput
        className="drug-line-days"
        controller={days}
        inputFormatters={[digitsOnly]}
        inputMode="numeric"
        maxLength={3}
        placeholder="请输入"
        aria-label={label}
      />
    ),
    numberUnitWidget: unit('天'),
  });

const unit = (text = '') => <span className="drug-line-unit">{text}</span>;
