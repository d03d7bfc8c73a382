import { useCallback, useEffect, useState } from 'react';
import { CommonManagerRepository } from '@/api_repository';
import { outcomeOf } from '@/core/ask';

interface Preview {
  /** The address of a web page; empty when there is none. */
  html: string;
  /** A picture of each page. */
  imgs: string[];
}

/** A Word or PDF file as the server renders it; undefined until then, and empty when it couldn't. */
export function useAttachmentPreview(url: string) {
  const [preview, setPreview] = useState<Preview>();
  const load = useCallback(() => {
    void outcomeOf(() => new CommonManagerRepository().attachmentPreview(url)).then((outcome) => {
      const { html = '', imgs = [] } = ('answer' in outcome && outcome.answer.data) || {};
      setPreview({ html, imgs });
    });
  }, [url]);
  useEffect(load, [load]);
  const retry = () => {
    setPreview(undefined);
    load();
  };
  return { preview, retry };
}
