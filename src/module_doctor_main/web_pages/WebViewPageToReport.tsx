import { useEffect, useState } from 'react';
import { CommonManagerRepository } from '@/api_repository';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { outcomeOf } from '@/core/ask';
import { useRoute } from '@/core/navigation';
import { LoadingBox } from '@/core/overlay';
import { WidgetButton } from '@/ui_kit';
import './web-pages.css';

export interface AttachmentArguments {
  /** The attachment itself, a Word or PDF file. */
  url: string;
  title: string;
  /** Offers to send the attachment to the patient; the page then closes with 1. */
  isShowBottomButton?: boolean;
}

/** An attachment in the server's rendering. */
export function WebViewPageToReport({ url, title, isShowBottomButton = false }: AttachmentArguments) {
  const route = useRoute();
  /** Undefined while the server renders the attachment, empty when it couldn't. */
  const [preview, setPreview] = useState<string>();

  useEffect(() => {
    void outcomeOf(() => new CommonManagerRepository().attachmentPreview(url)).then((outcome) => {
      setPreview(('answer' in outcome && outcome.answer.data?.html) || '');
    });
  }, [url]);

  return (
    <WebPageFrame title={title} onBack={() => route.close()}>
      <div className="web-view">
        {preview === undefined && <LoadingBox />}
        {preview && <WebView initialUrl={preview} />}
      </div>
      {isShowBottomButton && (
        <div className="web-page-bottom">{WidgetButton.getBtnOldNormal(() => route.close(1), '转为附件发送患者')}</div>
      )}
    </WebPageFrame>
  );
}
