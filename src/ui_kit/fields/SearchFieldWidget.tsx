/*
 * Passes search text to its caller in one of two ways: a listener reports committed text as it is
 * typed, or, with onDemandOnly, only the search action and clearing report. The field creates its
 * own controller, so the caller learns the text through onChanged and can't set it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ComposeTextEditController } from './ComposeTextEditController';
import { WidgetImage } from '../pictures/WidgetImage';
import { TextInput } from './TextInput';
import './SearchFieldWidget.css';

interface SearchFieldProps {
  hint: string;
  /** Gets every committed text at once, without a delay: the caller drops answers that arrive out of order. */
  onChanged: (text: string) => void;
  /** Shows the action "搜索" beside the field. */
  showSearch?: boolean;
  /** Typing reports nothing: only "搜索" and clearing do. */
  onDemandOnly?: boolean;
  isWhiteStyle?: boolean;
}

export const SearchFieldWidget = observer(function SearchFieldWidget(props: SearchFieldProps) {
  const { hint, onChanged, showSearch = false, onDemandOnly = false, isWhiteStyle = false } = props;
  const [controller] = useState(() => new ComposeTextEditController());
  const input = useRef<HTMLInputElement>(null);
  // Holds the latest onChanged, so that the subscription below needn't be renewed when a render
  // brings a new function.
  const report = useRef(onChanged);
  const lastReported = useRef<string>(undefined);
  useLayoutEffect(() => {
    report.current = onChanged;
  });

  useEffect(() => {
    if (onDemandOnly) return;
    return controller.addListener(() => {
      // An edit calls this twice. When 'a' has been reported and 'ab' is typed, the first call
      // still finds 'a' and stops; the second finds 'ab' and reports it.
      if (lastReported.current === controller.committedText) return;
      const text = controller.text && controller.committedText;
      lastReported.current = text;
      report.current(text);
    });
  }, [controller, onDemandOnly]);

  const search = () => {
    if (controller.text) onChanged(controller.text);
  };
  const clear = () => {
    controller.clear();
    // With onDemandOnly nothing listens to the controller, so this call is what tells the caller
    // of the empty text.
    onChanged('');
    input.current?.focus();
  };

  return (
    <div className={`search-field ${isWhiteStyle ? 'search-field-white' : ''}`} role="search">
      <div className="search-field-pill">
        <span className="search-field-icon">{WidgetImage.asset('images/common_search_icon.png')}</span>
        <TextInput
          ref={input}
          type="search"
          enterKeyHint={showSearch ? 'search' : 'done'}
          aria-label={hint}
          placeholder={hint}
          controller={controller}
          onKeyDown={(event) => {
            // Enter during composition belongs to the input method. This handler replaces the one
            // TextInput has for a 'done' key, so it must blur the field itself.
            if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
            event.currentTarget.blur();
            if (showSearch) search();
          }}
        />
        {controller.text && (
          <button type="button" className="search-field-clear" aria-label="清除" onClick={clear}>
            {WidgetImage.asset('images/common_edit_delete.png')}
          </button>
        )}
      </div>
      {showSearch && (
        <button type="button" className="search-field-action" onClick={search}>
          搜索
        </button>
      )}
    </div>
  );
});
