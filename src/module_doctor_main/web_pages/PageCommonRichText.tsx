import { S } from '@/core/screen';
import { NvrAppBar, WidgetSmall, WidgetText } from '@/ui_kit';
import './web-pages.css';

export interface RichTextArguments {
  title: string;
  /** Headings with their texts, in the order in which they are read. */
  content?: ReadonlyMap<string, string>;
}

/** A titled list of headings and texts, such as the guidance on a drug. */
export function PageCommonRichText({ title, content }: RichTextArguments) {
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      <main className="rich-text-page-body">
        <div className="rich-text-page-card" style={WidgetSmall.bgRadius('#fff', 8)}>
          {[...(content ?? [])].map(([heading, text]) => (
            <p key={heading}>{WidgetText.getTextNormalMaxLine(`${heading}：${text}`, 'var(--text)', S(14))}</p>
          ))}
        </div>
      </main>
    </div>
  );
}
