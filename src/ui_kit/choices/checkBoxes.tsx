import { useId, useState } from 'react';
import { pictureOf } from '../images/pictureOf';
import { cutTag } from './cutTag';
import './checkBoxes.css';

const background = (name: string) => ({ backgroundImage: `url(${pictureOf(name)})` });

interface CheckBoxProps {
  value: boolean;
  onChanged: (value: boolean) => void;
  /** What a screen reader says where no `label` element surrounds the box. */
  label?: string;
}

/** A yes/no choice that the caller owns: the box shows `value`, whatever a tap has asked for. */
export function CheckBoxWithValue({ value, onChanged, label }: CheckBoxProps) {
  return (
    <input
      type="checkbox"
      className="check-box"
      style={value ? background('images/common_checkbox_selected_icon.png') : undefined}
      aria-label={label}
      checked={value}
      onChange={() => onChanged(!value)}
    />
  );
}

/** A yes/no choice that the box keeps after it has started with `value`; a new `key` starts it afresh. */
export function CheckBoxCommonWidget({ value, onChanged, label }: CheckBoxProps) {
  const [isSelected, setIsSelected] = useState(value);
  const change = (next: boolean) => {
    setIsSelected(next);
    onChanged(next);
  };
  return <CheckBoxWithValue value={isSelected} onChanged={change} label={label} />;
}

interface CheckBoxCommonManyProps {
  /** The index of the option that is chosen at the start. */
  selected: number;
  options: string[];
  onChanged: (index: number) => void;
}

/** One choice among a row of options, kept by the row. */
export function CheckBoxCommonManyWidget({ selected, options, onChanged }: CheckBoxCommonManyProps) {
  const group = useId();
  const [isSelected, setIsSelected] = useState(selected);
  return (
    <div className="check-box-many" role="radiogroup">
      {options.map((option, index) => (
        <label key={option} className="check-box-option">
          <input
            type="radio"
            name={group}
            style={background(index === isSelected ? 'images/common_radio_selected.png' : 'images/common_radio_null.png')}
            checked={index === isSelected}
            onChange={() => {
              setIsSelected(index);
              onChanged(index);
            }}
          />
          <span>{option}</span>
        </label>
      ))}
    </div>
  );
}

interface CommonRadioProps {
  value: number;
  groupValue: number;
  label: string;
  onChanged: (value: number) => void;
}

/** One option of a group whose value the caller owns. */
export function CommonRadio({ value, groupValue, label, onChanged }: CommonRadioProps) {
  return (
    <label className="common-radio">
      <input type="radio" className="kit-radio" checked={value === groupValue} onChange={() => onChanged(value)} />
      {label}
    </label>
  );
}

export function CommonTags({ tags }: { tags: string[] }) {
  return (
    <div className="common-tags">
      {tags.map((tag, index) => (
        <span key={index}>{cutTag(tag)}</span>
      ))}
    </div>
  );
}
