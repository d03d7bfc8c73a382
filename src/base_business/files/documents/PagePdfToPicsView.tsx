import { useEffect, useState } from 'react';
import { CommonManagerRepository } from '@/api_repository';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { FreshPicture } from './FreshPicture';
import './documents.css';

export interface DocumentArguments {
  title?: unknown;
  url?: string;
}

/** A document as the pictures that the server makes of its pages. */
export function PagePdfToPicsView({ title = '', url = '' }: DocumentArguments) {
  const [pages, setPages] = useState<string[]>([]);
  useEffect(() => {
    void new CommonManagerRepository().attachmentPreview(url).then(({ data }) => setPages(data?.imgs ?? []));
  }, [url]);
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: String(title), isWhiteTheme: true })}
      <main className="document-body">
        {pages.map((address, index) => (
          <FreshPicture key={index} address={address} />
        ))}
      </main>
    </div>
  );
}
