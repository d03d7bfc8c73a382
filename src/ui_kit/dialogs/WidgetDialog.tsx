/*
 * Opens dialogs through nav.openDialog, where CommonDialog only builds their contents. Each method
 * passes a function that receives the dialog's own route, and closing goes through that route
 * rather than through whatever is on top. Who closes differs: the alert and the question leave it
 * to the caller's callbacks, the tip about certificates closes before it calls back, and the list
 * closes afterwards. Only showConfirmNormal returns the route, from which a caller can read the
 * result.
 */
import type { ReactNode } from 'react';
import { nav, type Route } from '@/core/navigation';
import { S, W } from '@/core/screen';
import { WidgetButton } from '../buttons/WidgetButton';
import { SafeHtml } from '../html/SafeHtml';
import { WidgetImage } from '../pictures/WidgetImage';
import { WidgetText } from '../texts/WidgetText';
import './dialogs.css';

/** Gets the dialog, to close exactly this one: `(dialog) => dialog.close()`. */
type DialogCallback = (dialog: Route<boolean>) => void;

interface ConfirmOptions {
  /**
   * Shown below the question; a falsy value leaves out its box.
   */
  desc?: ReactNode;
  /** For no and yes. */
  buttons?: readonly [string, string];
}

interface SelectOptions {
  /** Gets the item's position in the list. */
  indexCallback?: (index: number) => void;
  /**
   * Gets the item's text and runs before indexCallback.
   */
  onChanged?: (item: string) => void;
  selected?: string;
  title?: string;
}

/**
 * The heading shared by the alert and the question. Inside genBottomSelectDialog the option of the
 * same name hides this function, so title is a plain text there.
 */
const title = (text: string) => WidgetText.getTextNormal(text, { color: 'var(--text)', fontSize: S(16), fontWeight: 700, maxLines: 4 });

export class WidgetDialog {
  /** Stays open until the callback closes it. Shows nothing without a content. */
  static showOKAlert(onConfirm: DialogCallback, content: string | null | undefined, name: string, { isHtml = false } = {}): void {
    // A missing value of the server that went through a text template.
    if (!content || content === 'null') return;
    // Without a content the method has already returned, and onConfirm will not run, so nothing
    // that must happen may depend on it alone. Unless isHtml is set, React shows tags in the
    // content as plain characters.
    nav.openDialog<boolean>((dialog) => (
      <section className="dialog-card">
        <div className="dialog-alert-title">{title(name)}</div>
        <div className="dialog-alert-content goes-on">{isHtml ? <SafeHtml html={content} /> : content}</div>
        <div className="dialog-buttons">
          <button type="button" onClick={() => onConfirm(dialog)}>
            确定
          </button>
        </div>
      </section>
    ));
  }

  /** Stays open until one of the callbacks closes it. */
  static showConfirmNormal(onCancel: DialogCallback, onConfirm: DialogCallback, name: string, { desc, buttons: [no, yes] = ['取消', '确定'] }: ConfirmOptions = {}): Route<boolean> {
    // The value that a callback gives to close is the answer: agrees in askFirst.ts closes with
    // false or true and then passes on dialog.result. A callback that doesn't close leaves the
    // question on the screen.
    return nav.openDialog<boolean>((dialog) => (
      <section className="dialog-card">
        <div className="dialog-question">
          {title(name)}
          {desc && <div className="dialog-details">{desc}</div>}
        </div>
        <div className="dialog-buttons">
          <button type="button" className="dialog-cancel" onClick={() => onCancel(dialog)}>
            {no}
          </button>
          <button type="button" onClick={() => onConfirm(dialog)}>
            {yes}
          </button>
        </div>
      </section>
    ));
  }

  /** Asks for the certificates that are missing. Closes itself before it calls back. */
  static showConfirmTipNormal(onSupplement: () => void, onClose: () => void): void {
    // Taps outside and the back key are both turned off below, so of the controls drawn here the
    // cross and 去补充 remain, and each of them runs its callback.
    nav.openDialog(
      (dialog) => {
        // Returns a handler instead of acting at once, since closeThen(onClose) is already
        // evaluated while rendering. Closing comes first, so a callback that opens a page or
        // another dialog doesn't do so while this one is still waiting to be closed.
        const closeThen = (callback: () => void) => () => {
          dialog.close();
          callback();
        };
        return (
          <section className="dialog-card dialog-tip">
            <div className="dialog-tip-header">
              <span />
              {WidgetText.getTextNormal('补充证据信息', { color: 'var(--text)', fontSize: S(16) })}
              <button type="button" aria-label="关闭" onClick={closeThen(onClose)}>
                {WidgetImage.asset('images/common_close_black_icon.png')}
              </button>
            </div>
            {WidgetText.getTextNormal('需要补充临床信息，仅用于多点执业备案', { color: 'var(--orange)', fontSize: S(12) })}
            <div className="dialog-tip-reason">
              {WidgetText.getTextNormalMaxLine(
                '原因：通过官方公示平台暂无法查询到您的执业信息，烦请进一步提供医师资格证、医师执业证、执业资格证以完善您的执业信息',
                'var(--text-soft)',
                S(14),
              )}
            </div>
            {WidgetButton.getBtnNormal('var(--green)', WidgetText.getTextNormal('去补充', { fontSize: S(16) }), closeThen(onSupplement), {
              radius: 22,
              size: { width: W(116), height: W(44) },
            })}
          </section>
        );
      },
      { closesOnTapOutside: false, closesOnBack: false },
    );
  }

  /** Picks one text out of a list, calls back and closes. */
  static genBottomSelectDialog(items: string[], { indexCallback, onChanged, selected = '', title = '请选择' }: SelectOptions = {}): void {
    nav.openDialog((dialog) => {
      // A tap on the second item calls onChanged with its text, then indexCallback with 1, then
      // closes. Choosing the item that is already selected calls back too, and a callback that
      // throws leaves the sheet open.
      const choose = (item: string, index: number) => {
        onChanged?.(item);
        indexCallback?.(index);
        dialog.close();
      };
      // The keys are positions, so the list may hold the same text twice. Both would be marked
      // when they equal selected, and only indexCallback tells them apart.
      return (
        <section className="select-sheet">
          <h2 className="select-sheet-title">{title}</h2>
          <div role="listbox" className="goes-on" aria-label={title}>
            {items.map((item, index) => (
              <button key={index} type="button" role="option" aria-selected={item === selected} onClick={() => choose(item, index)}>
                {item}
              </button>
            ))}
          </div>
        </section>
      );
    });
  }
}
