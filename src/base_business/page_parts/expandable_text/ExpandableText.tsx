import { useLayoutEffect, useRef, useState, type CSSProperties, type RefObject } from 'react';
import './ExpandableText.css';

interface Props {
  text: string;
  /** Lines shown before the doctor asks for more. */
  maxLines?: number;
  style?: CSSProperties;
}

const more = '[更多]';
const less = '[收起]';

/** A text that is cut after some lines, with a link that shows the rest and one that hides it again. */
export function ExpandableText({ text, maxLines = 3, style }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  const cut = useCut(box, text, maxLines);
  const isCut = cut < text.length;
  return (
    <div ref={box} className="expandable-text" style={style}>
      {isExpanded || !isCut ? text : `${text.slice(0, cut)}… `}
      {isCut && (
        <button type="button" aria-expanded={isExpanded} onClick={() => setExpanded(!isExpanded)}>
          {isExpanded ? ` ${less}` : more}
        </button>
      )}
    </div>
  );
}

/** How much of the text fits, with the link behind it; all of it when no link is needed. */
function useCut(box: RefObject<HTMLDivElement | null>, text: string, maxLines: number): number {
  const [cut, setCut] = useState(text.length);
  useLayoutEffect(() => {
    const element = box.current!;
    let measuredWidth = -1;
    const measure = () => {
      if (element.clientWidth === measuredWidth) return;
      measuredWidth = element.clientWidth;
      setCut(findCut(element, text, maxLines));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [box, text, maxLines]);
  return cut;
}

/** Tries the text in an unseen copy of its box, so that fonts, line breaks and emoji are the browser's own. */
function findCut(element: HTMLElement, text: string, maxLines: number): number {
  const copy = element.cloneNode() as HTMLElement;
  Object.assign(copy.style, { position: 'absolute', visibility: 'hidden', width: `${element.clientWidth}px` });
  element.after(copy);
  const heightOf = (...content: (string | Node)[]) => {
    copy.replaceChildren(...content);
    return copy.clientHeight;
  };
  const link = document.createElement('button');
  link.textContent = more;
  const limit = heightOf(Array<string>(maxLines).fill('国').join('\n'));

  let cut = text.length;
  if (heightOf(text) > limit) {
    let tooLong = text.length;
    cut = 0;
    while (tooLong - cut > 1) {
      const middle = (cut + tooLong) >> 1;
      if (heightOf(`${text.slice(0, middle)}… `, link) <= limit) cut = middle;
      else tooLong = middle;
    }
    // Half an emoji is none.
    if (/[\uD800-\uDBFF]/.test(text.charAt(cut - 1))) cut--;
  }
  copy.remove();
  return cut;
}
