import { CommonManagerRepository } from '@/api_repository';
import { useWebPage } from '@/base_business/web_view/useWebPage';
import { WebView } from '@/base_business/web_view/WebView';
import type { WebViewController } from '@/base_business/web_view/WebViewController';
import { outcomeOf } from '@/core/ask';
import { useRoute } from '@/core/navigation';
import { WidgetButton } from '@/ui_kit';
import { WebPageFrame } from './WebPageFrame';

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
  const { view } = useWebPage();

  const showPreview = async (controller: WebViewController) => {
    const outcome = await outcomeOf(() => new CommonManagerRepository().attachmentPreview(url), { loading: true });
    const html = 'answer' in outcome && outcome.answer.data?.html;
    if (html && route.isOpen) await controller.loadUrl(html);
  };

  return (
    <WebPageFrame title={title} onBack={() => route.close()}>
      <WebView {...view} onWebViewCreated={(controller) => void showPreview(controller)} />
      {isShowBottomButton && (
        <div className="web-page-bottom">{WidgetButton.getBtnOldNormal(() => route.close(1), '转为附件发送患者')}</div>
      )}
    </WebPageFrame>
  );
}
