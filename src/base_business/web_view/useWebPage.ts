import { useCallback, useEffect, useRef } from 'react';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import type { WebViewController } from './WebViewController';

/**
 * What the pages around a web view share: a loading indicator while the web page loads, and a way back through its history.
 *
 *     const { view, goBack } = useWebPage();
 *     const back = async () => { if (!(await goBack())) route.close(); };
 *     return <WebView {...view} initialUrl={url} />;
 */
export function useWebPage() {
  const controller = useRef<WebViewController>(undefined);
  const loading = useRef<{ close: () => void }>(undefined);

  const endLoading = useCallback(() => loading.current?.close(), []);
  useEffect(() => endLoading, [endLoading]);

  const onWebViewCreated = useCallback((created: WebViewController) => {
    controller.current = created;
  }, []);
  const onPageStarted = useCallback(() => {
    endLoading();
    loading.current = overlay.showLoading();
  }, [endLoading]);

  /** Goes back one web page; false when there is none to go back to, or the view fails and must not hold the doctor. */
  const goBack = useCallback(async () => {
    try {
      if (!(await controller.current?.canGoBack())) return false;
      await controller.current?.goBack();
      return true;
    } catch (error) {
      logger.error(error);
      return false;
    }
  }, []);

  return { view: { onWebViewCreated, onPageStarted, onPageFinished: endLoading }, goBack };
}
