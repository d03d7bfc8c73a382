import { useEffect, useRef, useState } from 'react';
import { MyTextSelectionControls } from './MyTextSelectionControls';
import type { SpecialTextEditingController } from './SpecialTextEditingController';
import './SpecialTextField.css';

interface Props {
  controller: SpecialTextEditingController;
  hint: string;
  onFocus: () => void;
  /** The keyboard's send key. */
  onSubmitted: () => void;
}

/** A text field that shows emoji and the like in the text. */
export function SpecialTextField({ controller, hint, onFocus, onSubmitted }: Props) {
  const field = useRef<HTMLDivElement>(null);
  const [hasSelection, setHasSelection] = useState(false);
  useEffect(() => controller.attach(field.current!), [controller]);
  useEffect(() => {
    const element = field.current!;
    const takeOver = (event: InputEvent) => {
      const { inputType, data } = event;
      if (inputType === 'insertLineBreak' || inputType === 'insertParagraph') {
        // Told by what it does: some keyboards name no key, and an Enter that only picks a word does nothing here.
        if (controller.isComposing) controller.endComposing();
        onSubmitted();
      } else if (inputType === 'insertText' && data?.includes('\n')) {
        // From a keyboard's own clipboard: browsers put the lines in one by one, and lose their breaks on the way.
        controller.insertText(data);
      } else {
        return;
      }
      event.preventDefault();
    };
    element.addEventListener('beforeinput', takeOver);
    return () => element.removeEventListener('beforeinput', takeOver);
  }, [controller, onSubmitted]);
  useEffect(() => {
    const follow = () => {
      const selection = controller.hasFocus ? controller.selection : undefined;
      setHasSelection(!!selection && selection.start !== selection.end);
    };
    document.addEventListener('selectionchange', follow);
    return () => document.removeEventListener('selectionchange', follow);
  }, [controller]);

  return (
    <div className="special-text-field">
      <div
        ref={field}
        contentEditable="plaintext-only"
        role="textbox"
        aria-label={hint}
        aria-multiline
        data-hint={hint}
        enterKeyHint="send"
        spellCheck={false}
        onMouseDown={(event) => {
          if (controller.hasFocus) return;
          // The browser would put the caret under the finger; writing goes on at the end.
          event.preventDefault();
          controller.focus();
        }}
        onFocus={() => {
          controller.select(controller.text.length);
          onFocus();
        }}
        onBlur={() => controller.keepSelection()}
        onInput={({ nativeEvent }) => controller.readField(nativeEvent.isComposing)}
        onCompositionEnd={() => controller.readField(false)}
      />
      {hasSelection && <MyTextSelectionControls controller={controller} />}
    </div>
  );
}
