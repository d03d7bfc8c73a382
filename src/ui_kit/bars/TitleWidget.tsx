/*
 * Draws the bar at the top of a page, with an optional way back and an optional button on the
 * right, and puts RouteNote below it. The bar keeps no state; what it shows comes from its props.
 * BackControl is exported on its own and takes a class name, so it also works outside this bar.
 */
import { RouteNote, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { hideKeyboard } from '../fields/hideKeyboard';
import { WidgetImage } from '../pictures/WidgetImage';
import { WidgetText } from '../texts/WidgetText';
import { S } from '@/core/screen';
import './bars.css';

interface Props {
  title?: string;
  isWhiteTheme?: boolean;
  /**
   * An empty span stands in for the back control, so the strip keeps an element in that place.
   */
  hideBack?: boolean;
  /** Runs in place of closing the page. */
  onBackClickCallback?: () => void;
  rightImage?: string;
  rightText?: string;
  rightCallback?: () => void;
  /** What the picture on the right does, for a screen reader. */
  rightLabel?: string;
}

/** The title bar of most pages. */
export function TitleWidget(props: Props) {
  // Empty texts count as not given: without rightImage and rightText there is no button on the
  // right, even if rightCallback is set. With both, the picture is shown and the text is not.
  const { title = '', isWhiteTheme = false, hideBack = false, rightImage = '', rightText = '', rightCallback } = props;
  return (
    <>
      <header className={isWhiteTheme ? 'title-bar title-bar-white' : 'title-bar'}>
        <div className="title-bar-strip">
          <h1 className="title-bar-title">{title}</h1>
          {hideBack ? <span /> : <BackControl isDark={isWhiteTheme} onBack={props.onBackClickCallback} />}
          {(rightImage || rightText) && (
            <button type="button" className="title-bar-right finger-room" aria-label={props.rightLabel} onClick={() => rightCallback?.()}>
              {rightImage ? WidgetImage.asset(rightImage) : WidgetText.getTextNormal(rightText, { fontSize: S(14) })}
            </button>
          )}
        </div>
      </header>
      <RouteNote />
    </>
  );
}

interface BackProps {
  /**
   * Asks for the black picture. TitleWidget passes isWhiteTheme here, so a white bar gets a dark
   * arrow.
   */
  isDark: boolean;
  onBack?: () => void;
  className?: string;
}

export function BackControl({ isDark, onBack, className = 'title-bar-back' }: BackProps) {
  const route = useRoute();
  const goBack = () => {
    hideKeyboard();
    // One tap, one step back, also through the pages of a web view.
    overlay.settle();
    if (onBack) onBack();
    else route.close();
  };
  return (
    <button type="button" className={className} aria-label="返回" onClick={goBack}>
      {WidgetImage.asset(isDark ? 'images/common_title_back_black_icon.png' : 'images/common_title_back_icon.png')}
    </button>
  );
}
