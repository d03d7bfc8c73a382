/*
 * Builds the contents of a confirmation and of two dialogs with a text field; opening them is up
 * to the caller. All three end in a divider and the same Buttons row, and the two with a field
 * share Field. The left button closes the route that useRoute gives, while the right one calls
 * onConfirm without arguments. What was typed is therefore not handed over but stays with the
 * controller that the caller passed in.
 */
import type { ReactElement } from 'react';
import { useRoute } from '@/core/navigation';
import { R, S, W } from '@/core/screen';
import type { TextEditingController } from '../fields/TextEditingController';
import { TextInput } from '../fields/TextInput';
import { CommonDivider } from '../layout/CommonDivider';
import { CommonBorder } from '../styles/CommonBorder';
import './dialogs.css';

interface ConfirmOptions {
  /** In units of the design's height. */
  height?: number;
  leftTip?: string;
  rightTip?: string;
  tip?: string;
  title?: string;
}

/**
 * Bodies for `nav.openDialog`. The left button closes the dialog; the right one only calls back, so that the caller can
 * check first and then close it.
 */
export class CommonDialog {
  static confirmDialog(onConfirm: () => void, options: ConfirmOptions = {}): ReactElement {
    // The defaults replace undefined only, so an empty title still leaves an empty heading.
    const { height = 160, leftTip = '取消', rightTip = '确认', tip = '请确认您的操作！', title = '提示' } = options;
    // The height is a lower limit, W(160) by default, so a long tip can make the dialog taller.
    return (
      <section className="form-dialog" style={{ minHeight: W(height), paddingTop: W(30), paddingBottom: W(8) }}>
        <h2>{title}</h2>
        <p className="form-dialog-tip">{tip}</p>
        {CommonDivider.commonDivider()}
        <Buttons left={leftTip} right={rightTip} onConfirm={onConfirm} height={W(48)} inset={W(16)} />
      </section>
    );
  }

  static commonInputDialog(onConfirm: () => void, hint: string, maxLength: number, controller: TextEditingController, title: string): ReactElement {
    // The height is fixed here, unlike in confirmDialog. The empty element with flex 1 takes the
    // room that is left, which keeps the divider and the buttons at the lower edge.
    return (
      <section className="form-dialog" style={{ height: W(240), paddingTop: W(8), paddingBottom: W(4), borderRadius: R(8) }}>
        <div className="form-dialog-title-box" style={{ height: W(48) }}>
          <h2>{title}</h2>
        </div>
        <Field controller={controller} hint={hint} maxLength={maxLength} inset="24px" />
        <div style={{ flex: 1 }} />
        {CommonDivider.commonDivider()}
        <Buttons left="取消" right="确认" onConfirm={onConfirm} fontSize={S(16)} />
      </section>
    );
  }

  /** Names a new kind of service. */
  static commonInputTipDialog(onConfirm: () => void, controller: TextEditingController): ReactElement {
    // The field enforces only the upper limit that the hint names. Nothing here checks for the
    // minimum of two characters, so that is left to onConfirm.
    return (
      <section className="form-dialog" style={{ width: `calc(100% - ${W(95)})`, padding: `${W(8)} 0`, borderRadius: R(8) }}>
        <div className="form-dialog-title-box" style={{ height: W(48) }}>
          <h2>新建服务类型</h2>
        </div>
        <Field controller={controller} hint="请输入服务名称（2-15个字）" maxLength={15} inset={W(24)} />
        <p className="form-dialog-example" style={{ marginBottom: W(24) }}>
          {'示例：\n创建“糖尿病患者随访服务”,输入“糖尿病患者”即可'}
        </p>
        {CommonDivider.commonDivider()}
        <Buttons left="取消" right="确认" onConfirm={onConfirm} />
      </section>
    );
  }
}

interface FieldProps {
  controller: TextEditingController;
  hint: string;
  maxLength: number;
  /**
   * A CSS length for the left and right margin: 24px gives a margin of 0 24px.
   */
  inset: string;
}

/** A text as short as a name has one line. */
const longestName = 15;

/**
 * The limit also decides the Enter key: 15 is not above longestName and asks for the done key,
 * while 16 leaves the key as the keyboard has it. The field is multiline in both cases.
 */
function Field({ controller, hint, maxLength, inset }: FieldProps) {
  return (
    <TextInput
      multiline
      className="form-dialog-field"
      style={{ margin: `0 ${inset}`, ...CommonBorder.outLineBorder() }}
      controller={controller}
      placeholder={hint}
      aria-label={hint}
      maxLength={maxLength}
      enterKeyHint={maxLength > longestName ? undefined : 'done'}
    />
  );
}

interface ButtonsProps {
  left: string;
  right: string;
  onConfirm: () => void;
  fontSize?: string;
  height?: string;
  /**
   * Left and right padding; without it no padding is set inline.
   */
  inset?: string;
}

/**
 * A component of its own because useRoute is a hook, and the static methods above run as plain
 * function calls. It is rendered inside the dialog, so the route it closes is the dialog's.
 */
function Buttons({ left, right, onConfirm, fontSize, height, inset }: ButtonsProps) {
  const route = useRoute();
  return (
    <div className="form-dialog-buttons" style={{ height, padding: inset && `0 ${inset}` }}>
      <button type="button" style={{ fontSize }} onClick={() => route.close()}>
        {left}
      </button>
      {CommonDivider.commonVerticalDivider()}
      <button type="button" style={{ fontSize }} onClick={() => onConfirm()}>
        {right}
      </button>
    </div>
  );
}
