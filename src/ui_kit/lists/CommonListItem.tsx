/*
 * Builds the rows of forms and lists on top of FormRow, which gets the label, the required mark,
 * the arrow and the tap, while each method adds the part that shows or edits the value. Data comes
 * in as arguments and changes go out through callbacks, so a choice, switch or portrait only looks
 * different once the page renders it with a new value. Text fields are the exception: they share a
 * TextEditingController with the page, and the code row shares a CountdownController too. Sizes
 * mostly pass through W and S, so rows scale with the screen.
 */
import type { HTMLAttributes, ReactElement } from 'react';
import { S, W } from '@/core/screen';
import { CheckBoxWithValue } from '../choices/checkBoxes';
import { Switch } from '../choices/Switch';
import type { TextEditingController } from '../fields/TextEditingController';
import { formattersOf, TextInput } from '../fields/TextInput';
import { NetworkPicture } from '../pictures/NetworkPicture';
import { WidgetImage } from '../pictures/WidgetImage';
import { CommonDecoration } from '../styles/CommonDecoration';
import { length, type Size } from '../styles/size';
import { CountDownText } from './CountDownText';
import type { CountdownController } from './CountdownController';
import { FormRow, RowValue } from './FormRow';
import './lists.css';

interface SelectOptions {
  /** Opens the picker. Without it the row only shows the value, or the page makes it tappable. */
  onTap?: () => void;
  /** False: the row is there to be read. */
  enabled?: boolean;
  /** In grey while there is no value. */
  hint?: string;
  /** The space in place of a missing mark, so that labels stay in line with those that have one. */
  redDotWidth?: Size;
  /**
   * Replaces the right padding of the row; 16 unless given.
   */
  rightPadding?: Size;
  showRedDot?: boolean;
  textAlignment?: 'left' | 'right';
}

/**
 * Unlike the options of a select row, these default to no space for a missing mark: redDotWidth is
 * 0 here and 12 there.
 */
interface InputOptions {
  enabled?: boolean;
  /** Shows dots in place of what is typed. */
  isSecret?: boolean;
  keyboardType?: HTMLAttributes<HTMLElement>['inputMode'];
  leftFontSize?: Size;
  leftWidth?: Size;
  maxLength?: number;
  /** More than one gives a field that grows with its text. */
  maxLine?: number;
  /** The space in place of a missing mark. */
  redDotWidth?: Size;
  showRedDot?: boolean;
}

/**
 * Tells a prompt from a real value by its wording. A match anywhere in the text counts, so 请选择日期
 * is a prompt and 上午 is not. Only the look depends on it: the text itself is shown either way.
 */
const isPlaceholder = (value: string) => ['请输入', '请选择', '点击'].some((word) => value.includes(word));

/**
 * The label element wraps the box, so a tap on the words ticks it as well. The new state goes to
 * the page, which has to pass it back as isTicked.
 */
const checkBox = (label: string, isTicked: boolean, onChange: (isTicked: boolean) => void) => (
  <label className="list-item-choice list-item-hint">
    <CheckBoxWithValue value={isTicked} onChanged={onChange} />
    {label}
  </label>
);

/** The rows of forms and lists. They keep nothing: the page gives the value and hears of changes. */
export class CommonListItem {
  static simpleListItem(label: string, { hint = '', showRedDot = true } = {}): ReactElement {
    // The hint stands here as an ordinary value, not marked as a hint.
    return (
      <FormRow label={label} isRequired={showRedDot}>
        <RowValue>{hint}</RowValue>
      </FormRow>
    );
  }

  static simpleListItem2(label: string): ReactElement {
    return (
      <FormRow look="bare" hasArrow>
        <RowValue>{label}</RowValue>
      </FormRow>
    );
  }

  static mySimpleListItem(value: string, label: string): ReactElement {
    return (
      <FormRow label={label} labelStyle={{ minWidth: W(80), color: 'var(--text-soft)' }} style={{ minHeight: W(48), padding: `${W(6)} 0` }}>
        <RowValue>{value}</RowValue>
      </FormRow>
    );
  }

  static payListItem(amount: string, amountColor: string, label: string): ReactElement {
    // flex none keeps the amount whole, so a long label has to give way to it.
    return (
      <FormRow look="bare">
        <RowValue>{label}</RowValue>
        <span style={{ flex: 'none', color: amountColor }}>{amount}</span>
      </FormRow>
    );
  }

  static listItemWithSubTitleInBottom(subtitle: string, title: string): ReactElement {
    return (
      <FormRow look="bare" hasArrow style={{ background: '#fff' }}>
        <RowValue>
          <span className="list-item-title">{title}</span>
          <small className="list-item-hint">{subtitle}</small>
        </RowValue>
      </FormRow>
    );
  }

  static listItemWithIcon(height: Size, icon: string, label: string): ReactElement {
    return (
      <FormRow look="bare" hasArrow style={{ height: length(height), padding: W(12), background: '#fff' }}>
        {WidgetImage.asset(icon)}
        <RowValue style={{ marginLeft: W(12), fontSize: S(16) }}>{label}</RowValue>
      </FormRow>
    );
  }

  /** A row that opens a picker or a search: `onTap` does. A value like "请选择" stands there in grey. */
  static listItemWithSelect(value: string, label: string, options: SelectOptions = {}): ReactElement {
    const { enabled = true, hint = '', onTap, redDotWidth = 12, rightPadding = 16, showRedDot = true, textAlignment = 'left' } = options;
    // The arrow follows enabled and not onTap, because the page may make the row tappable itself.
    // An empty value gives way to the hint, and both the hint and a prompt are marked as hints: an
    // empty value with the hint 请选择 looks the same as the value 请选择. With enabled false the arrow
    // goes and FormRow is told that the row is disabled, though it still receives onTap.
    return (
      <FormRow
        label={label}
        isRequired={showRedDot}
        markWidth={redDotWidth}
        hasArrow={enabled}
        onTap={onTap}
        isDisabled={!enabled}
        style={{ paddingRight: length(rightPadding) }}
      >
        <RowValue isHint={!value || isPlaceholder(value)} style={{ textAlign: textAlignment }}>
          {value || hint}
        </RowValue>
      </FormRow>
    );
  }

  static listItemWithTitleAndSub(value: string, onTap: () => void, label: string, { hintColor = 'var(--text)' } = {}): ReactElement {
    // The shared card style is spread first, so that the height and padding named after it win.
    const card = { ...CommonDecoration.containerDecoration(), minHeight: W(56), padding: `${W(14)} ${W(12)} ${W(14)} ${W(16)}` };
    return (
      <FormRow label={label} labelStyle={{ marginRight: W(24) }} hasArrow onTap={onTap} style={card}>
        <RowValue style={{ color: hintColor }}>{value}</RowValue>
      </FormRow>
    );
  }

  static listItem(controller: TextEditingController, hint: string, label: string, options: InputOptions = {}): ReactElement {
    const { enabled = true, isSecret = false, keyboardType = 'text', leftFontSize = 14, leftWidth = 60, maxLength = 200, maxLine = 1 } = options;
    const { redDotWidth = 0, showRedDot = true } = options;
    // Only whether maxLine is above 1 matters: 1 gives a single line, while 3 and 5 both give the
    // same growing field.
    const isMultiline = maxLine > 1;
    // A multiline field drops the formatters and asks for the text keyboard whatever keyboardType
    // says, since its content is free text. The secret options are spread last, so that they
    // override what stands before them; new-password asks the browser not to fill in a saved
    // password. When isSecret is false, nothing is spread.
    return (
      <FormRow
        label={label}
        labelStyle={{ minWidth: length(leftWidth), fontSize: length(leftFontSize) }}
        isRequired={showRedDot}
        markWidth={redDotWidth}
        isField
      >
        <TextInput
          className="list-item-input"
          controller={controller}
          disabled={!enabled}
          inputFormatters={isMultiline ? undefined : formattersOf(keyboardType)}
          inputMode={isMultiline ? 'text' : keyboardType}
          maxLength={maxLength}
          multiline={isMultiline}
          placeholder={hint}
          {...(isSecret && { type: 'password', autoComplete: 'new-password' })}
        />
      </FormRow>
    );
  }

  /** A bare line for digits. */
  static listItemOnlyTextFiled(
    controller: TextEditingController,
    hint: string,
    maxLength: number,
    { autoComplete = 'off' } = {},
  ): ReactElement {
    // The line has no visible label, so the hint also names it for screen readers. inputMode only
    // suggests a number pad and does not itself limit what is typed.
    return (
      <TextInput
        className="list-item-line"
        controller={controller}
        inputMode="numeric"
        autoComplete={autoComplete}
        maxLength={maxLength}
        placeholder={hint}
        aria-label={hint}
      />
    );
  }

  /** 1 is "男", 2 is "女"; anything else leaves both open. */
  static listItemWithRadio(groupValue: number, { onChange }: { onChange?: (value: number) => void } = {}): ReactElement {
    // groupValue alone decides which button is ticked: 1 ticks the first, 2 the second, 0 neither.
    // A tap changes nothing until the page passes the new value back. Without onChange both
    // buttons are disabled; the handler is still attached, since React warns about a checked input
    // that has none.
    const radio = (label: string, value: number) => (
      <label className="list-item-choice">
        <input type="radio" className="kit-radio" checked={groupValue === value} disabled={!onChange} onChange={() => onChange?.(value)} />
        {label}
      </label>
    );
    return (
      <FormRow label="性别" isRequired style={{ height: W(48) }}>
        <span className="list-item-choices" role="radiogroup" aria-label="性别">
          {radio('男', 1)}
          {radio('女', 2)}
        </span>
      </FormRow>
    );
  }

  /** How a reminder reaches the patient: by WeChat, by SMS. */
  static listItemWithCheckBox(
    byWeChat: boolean,
    onWeChat: (value: boolean) => void,
    bySms: boolean,
    onSms: (value: boolean) => void,
  ): ReactElement {
    // The card style comes first here too, so this row's own height and padding replace any in it.
    const card = { ...CommonDecoration.containerDecoration(), height: W(48), padding: `${W(4)} ${W(16)} ${W(4)} ${W(12)}` };
    // The two boxes are independent: both, one or neither may be ticked, and each reports to its
    // own callback.
    return (
      <FormRow label="提醒方式" isRequired style={card}>
        <span className="list-item-choices">
          {checkBox('微信', byWeChat, onWeChat)}
          {checkBox('短信', bySms, onSms)}
        </span>
      </FormRow>
    );
  }

  static listItemWithSwitch(onToggle: (value: boolean) => void, value: boolean, { label = 'Nuvarel通知' } = {}): ReactElement {
    // The switch shows the value it is given, so onToggle must lead to a render with the new one.
    return (
      <FormRow isField style={{ height: W(48), padding: `${W(12)} ${W(16)}`, background: '#fff' }}>
        <RowValue>{label}</RowValue>
        <Switch value={value} onToggle={onToggle} />
      </FormRow>
    );
  }

  static listItemWithImage(address: string, onTap: () => void): ReactElement {
    // Without an address the default avatar is shown at once; with one, the same picture is named
    // as errorPic, so both cases look alike. The row is 80 high with 8 of padding above and below,
    // which leaves 64, the limit for the portrait and the height of the default. The arrow lies
    // inside the button, so a tap on it counts as well.
    return (
      <FormRow label="头像" isRequired style={{ height: W(80), padding: `${W(8)} ${W(16)} ${W(8)} ${W(12)}` }}>
        <button type="button" className="list-item-portrait" aria-label="更换头像" onClick={() => onTap()}>
          {address ? (
            <NetworkPicture address={address} errorPic="images/common_default_avatar.png" style={{ maxWidth: '100%', maxHeight: W(64), borderRadius: 'var(--corner-small)' }} />
          ) : (
            WidgetImage.asset('images/common_default_avatar.png', { height: 64 })
          )}
          <span className="list-item-arrow">{WidgetImage.asset('images/common_to_right.png')}</span>
        </button>
      </FormRow>
    );
  }

  static listItemWithTextButton(text: string, onTap: () => void): ReactElement {
    // Only the text is a button here, not the whole row. The arrow function keeps the click event
    // from reaching onTap as an argument.
    return (
      <FormRow label="提醒时间" isRequired>
        <button type="button" className="list-item-action" onClick={() => onTap()}>
          {text}
        </button>
      </FormRow>
    );
  }

  /** The SMS code with the control that sends one. */
  static listItemValidateCode(controller: TextEditingController, countdown: CountdownController, onTap: () => void): ReactElement {
    // The field takes at most 6 characters, and one-time-code lets the browser offer the code from
    // the message. Field and control do not know of each other: the first works on the controller,
    // the second on the countdown, and the page connects them in onTap.
    return (
      <div className="list-item-code">
        {CommonListItem.listItemOnlyTextFiled(controller, '请输入验证码', 6, { autoComplete: 'one-time-code' })}
        {CommonListItem.countDownWidget(countdown, onTap)}
      </div>
    );
  }

  /**
   * The countdown belongs to the caller, who should keep one controller across renders, because a
   * new one would not carry on the running count.
   */
  static countDownWidget(countdown: CountdownController, onTap: () => void): ReactElement {
    return <CountDownText countdown={countdown} onTap={onTap} />;
  }
}
