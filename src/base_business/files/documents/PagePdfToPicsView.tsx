/*
 * Stacks the pictures of a document's pages in the order in which useAttachmentPreview gives them.
 * The body stays empty while the preview is undefined. An empty list, which a failed request gives
 * too, brings up the retry page, and its retry clears the preview before loading again.
 */
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { PageCommonRetry } from '../../page_parts/empty/PageCommonRetry';
import { FreshPicture } from './FreshPicture';
import { useAttachmentPreview } from './useAttachmentPreview';
import './documents.css';

export interface DocumentArguments {
  title?: unknown;
  url?: string;
}

/** A document as the pictures that the server makes of its pages. */
export function PagePdfToPicsView({ title = '', url = '' }: DocumentArguments) {
  const { preview, retry } = useAttachmentPreview(url);
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: String(title), isWhiteTheme: true })}
      <main className="document-body">
        {preview?.imgs.map((address, index) => (
          <FreshPicture key={index} address={address} />
        ))}
        {preview?.imgs.length === 0 && <PageCommonRetry onRetry={retry} />}
      </main>
    </div>
  );
}
