import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import './documents.css';

export interface ContractArguments {
  title: string;
  /** HTML. */
  content: string;
}

/** The text of an agreement. */
export function PageContract({ title, content }: ContractArguments) {
  return (
    <div className="page document-contract">
      {NvrAppBar.titleAppbar(title)}
      <main className="document-body">
        {/* Paragraphs make a contract's lines; a <br> in it is a gap within one. */}
        <SafeHtml html={content.replaceAll('<br>', '&nbsp')} />
      </main>
    </div>
  );
}
