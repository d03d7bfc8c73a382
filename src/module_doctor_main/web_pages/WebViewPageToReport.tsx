import { useAttachmentPreview } from '@/base_business/files/documents/useAttachmentPreview';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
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
  const { preview, retry } = useAttachmentPreview(url);

  return (
    <WebPageFrame title={title} onBack={() => route.close()}>
      <div className="web-view">
        {!preview && <LoadingBox />}
        {preview?.html && <WebView initialUrl={preview.html} />}
        {preview?.html === '' && <PageCommonRetry onRetry={retry} />}
      </div>
      {isShowBottomButton && (
        <div className="web-page-bottom">{WidgetButton.getBtnOldNormal(() => route.close(1), '转为附件发送患者')}</div>
      )}
    </WebPageFrame>
  );
}
