import type { CSSProperties, HTMLAttributes, ReactElement, ReactNode } from 'react';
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
import { openPicker } from './openPicker';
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
  rightPadding?: Size;
  showRedDot?: boolean;
  textAlignment?: 'left' | 'right';
}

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

const requiredMark = () => WidgetImage.asset('images/page_certify_require_warning.png', { width: 12 });
const arrow = () => WidgetImage.asset('images/common_to_right.png');
const isPlaceholder = (value: string) => ['请输入', '请选择', '点击'].some((word) => value.includes(word));

const labelColumn = (label: string, style?: CSSProperties) => (
  <span className="list-item-label" style={style}>
    {label}
  </span>
);

const checkBox = (label: string, isTicked: boolean, onChange: (isTicked: boolean) => void) => (
  <label className="list-item-choice list-item-hint">
    <CheckBoxWithValue value={isTicked} onChanged={onChange} />
    {label}
  </label>
);

/** The rows of forms and lists. They keep nothing: the page gives the value and hears of changes. */
export class CommonListItem {
  static simpleListItem(label: string, { hint = '', showRedDot = true } = {}): ReactElement {
    return (
      <div className="list-item">
        {showRedDot && requiredMark()}
        {labelColumn(label)}
        <span className="list-item-grow">{hint}</span>
      </div>
    );
  }

  static simpleListItem2(label: string): ReactElement {
    return (
      <div className="list-item list-item-bare">
        <span className="list-item-grow">{label}</span>
        {arrow()}
      </div>
    );
  }

  static mySimpleListItem(value: string, label: string): ReactElement {
    return (
      <div className="list-item" style={{ minHeight: W(48), padding: `${W(6)} 0` }}>
        {labelColumn(label, { minWidth: W(80), color: 'var(--text-soft)' })}
        <span className="list-item-grow">{value}</span>
      </div>
    );
  }

  static payListItem(amount: string, amountColor: string, label: string): ReactElement {
    return (
      <div className="list-item list-item-bare">
        <span className="list-item-grow">{label}</span>
        <span style={{ flex: 'none', color: amountColor }}>{amount}</span>
      </div>
    );
  }

  static listItemWithSubTitleInBottom(subtitle: string, title: string): ReactElement {
    return (
      <div className="list-item list-item-bare list-item-white">
        <span className="list-item-grow">
          <span style={{ display: 'block', marginBottom: W(4), fontSize: S(16) }}>{title}</span>
          <span style={{ display: 'block', color: 'var(--text-faint)', fontSize: S(12) }}>{subtitle}</span>
        </span>
        {arrow()}
      </div>
    );
  }

  static listItemWithIcon(height: Size, icon: string, label: string): ReactElement {
    return (
      <div className="list-item list-item-white" style={{ height: length(height), padding: W(12) }}>
        {WidgetImage.asset(icon)}
        <span className="list-item-grow" style={{ marginLeft: W(12), fontSize: S(16) }}>
          {label}
        </span>
        {arrow()}
      </div>
    );
  }

  /** A row that opens a picker or a search: `onTap` does. A value like "请选择" stands there in grey. */
  static listItemWithSelect(value: string, label: string, options: SelectOptions = {}): ReactElement {
    const { enabled = true, hint = '', onTap, redDotWidth = 12, rightPadding = 16, showRedDot = true, textAlignment = 'left' } = options;
    const content = (
      <>
        {showRedDot ? requiredMark() : <span style={{ flex: 'none', width: length(redDotWidth) }} />}
        {labelColumn(label)}
        <span className={!value || isPlaceholder(value) ? 'list-item-grow list-item-hint' : 'list-item-grow'} style={{ marginRight: W(4), textAlign: textAlignment }}>
          {value || hint}
        </span>
        {enabled && <span style={{ marginRight: W(8) }}>{arrow()}</span>}
      </>
    );
    const style = { paddingRight: length(rightPadding) };
    if (!onTap) {
      return (
        <div className="list-item" style={style}>
          {content}
        </div>
      );
    }
    return (
      <button type="button" className="list-item" style={style} disabled={!enabled} onClick={() => openPicker(onTap)}>
        {content}
      </button>
    );
  }

  static listItemWithTitleAndSub(value: string, onTap: () => void, label: string, { hintColor = 'var(--text)' } = {}): ReactElement {
    const card = { ...CommonDecoration.containerDecoration(), minHeight: W(56), padding: `${W(14)} ${W(12)} ${W(14)} ${W(16)}`, fontSize: S(14) };
    return (
      <button type="button" className="list-item" style={card} onClick={() => openPicker(onTap)}>
        {labelColumn(label, { minWidth: W(60), marginRight: W(24) })}
        <span className="list-item-grow" style={{ marginRight: W(4), color: hintColor }}>
          {value}
        </span>
        <span style={{ marginRight: W(8) }}>{arrow()}</span>
      </button>
    );
  }

  static listItem(controller: TextEditingController, hint: string, label: string, options: InputOptions = {}): ReactElement {
    const { enabled = true, isSecret = false, keyboardType = 'text', leftFontSize = 14, leftWidth = 60, maxLength = 200, maxLine = 1 } = options;
    const { redDotWidth = 0, showRedDot = true } = options;
    const isMultiline = maxLine > 1;
    return (
      <label className="list-item" style={{ alignItems: 'flex-start' }}>
        {showRedDot ? <span className="list-item-first-line">{requiredMark()}</span> : <span style={{ flex: 'none', width: length(redDotWidth) }} />}
        {labelColumn(label, { minWidth: length(leftWidth), fontSize: length(leftFontSize), lineHeight: W(20) })}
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
      </label>
    );
  }

  /** A bare line for digits. */
  static listItemOnlyTextFiled(
    controller: TextEditingController,
    hint: string,
    maxLength: number,
    { autoComplete = 'off' } = {},
  ): ReactElement {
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
    const radio = (label: string, value: number) => (
      <label className="list-item-choice">
        <input type="radio" className="kit-radio" checked={groupValue === value} disabled={!onChange} onChange={() => onChange?.(value)} />
        {label}
      </label>
    );
    return (
      <div className="list-item" style={{ height: W(48) }} role="radiogroup" aria-label="性别">
        {requiredMark()}
        {labelColumn('性别')}
        {radio('男', 1)}
        <span style={{ width: W(45) }} />
        {radio('女', 2)}
      </div>
    );
  }

  /** How a reminder reaches the patient: by WeChat, by SMS. */
  static listItemWithCheckBox(
    byWeChat: boolean,
    onWeChat: (value: boolean) => void,
    bySms: boolean,
    onSms: (value: boolean) => void,
  ): ReactElement {
    const card = { ...CommonDecoration.containerDecoration(), height: W(48), padding: `${W(4)} ${W(16)} ${W(4)} ${W(12)}`, fontSize: S(14) };
    return (
      <div className="list-item" style={card}>
        {requiredMark()}
        {labelColumn('提醒方式', { minWidth: W(60), marginRight: W(20) })}
        {checkBox('微信', byWeChat, onWeChat)}
        <span style={{ width: W(40) }} />
        {checkBox('短信', bySms, onSms)}
      </div>
    );
  }

  static listItemWithSwitch(onToggle: (value: boolean) => void, value: boolean, { label = 'Nuvarel通知' } = {}): ReactElement {
    return (
      <label className="list-item list-item-white" style={{ height: W(48), padding: `${W(12)} ${W(16)}` }}>
        <span className="list-item-grow">{label}</span>
        <Switch value={value} onToggle={onToggle} />
      </label>
    );
  }

  static listItemWithImage(address: string, onTap: () => void): ReactElement {
    const portrait: ReactNode = address ? (
      <NetworkPicture address={address} errorPic="images/common_default_avatar.png" style={{ maxWidth: '100%', maxHeight: W(64), borderRadius: 'var(--corner-small)' }} />
    ) : (
      WidgetImage.asset('images/common_default_avatar.png', { height: 64 })
    );
    return (
      <div className="list-item" style={{ height: W(80), padding: `${W(8)} ${W(16)} ${W(8)} ${W(12)}` }}>
        {requiredMark()}
        {labelColumn('头像')}
        <button type="button" className="list-item list-item-bare" aria-label="更换头像" onClick={() => onTap()}>
          {portrait}
          <span className="list-item-grow" />
          <span style={{ margin: `0 ${W(8)} 0 ${W(4)}` }}>{arrow()}</span>
        </button>
      </div>
    );
  }

  static listItemWithTextButton(text: string, onTap: () => void): ReactElement {
    return (
      <div className="list-item">
        {requiredMark()}
        {labelColumn('提醒时间')}
        <button type="button" className="list-item-action" onClick={() => onTap()}>
          {text}
        </button>
      </div>
    );
  }

  /** The SMS code with the control that sends one. */
  static listItemValidateCode(controller: TextEditingController, countdown: CountdownController, onTap: () => void): ReactElement {
    return (
      <div className="list-item-code">
        {CommonListItem.listItemOnlyTextFiled(controller, '请输入验证码', 6, { autoComplete: 'one-time-code' })}
        {CommonListItem.countDownWidget(countdown, onTap)}
      </div>
    );
  }

  static countDownWidget(countdown: CountdownController, onTap: () => void): ReactElement {
    return <CountDownText countdown={countdown} onTap={onTap} />;
  }
}
