import { useCallback, useRef } from 'react';
import { logger } from '@/core/log/logger';
import type { WebViewController } from './WebViewController';

/**
 * The way back through a web view's history.
 *
 *     const { view, goBack } = useWebPage();
 *     const back = async () => { if (!(await goBack())) route.close(); };
 *     return <WebView {...view} initialUrl={url} />;
 */
export function useWebPage() {
  const controller = useRef<WebViewController>(undefined);

  const onWebViewCreated = useCallback((created: WebViewController) => {
    controller.current = created;
  }, []);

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

  return { view: { onWebViewCreated }, goBack };
}
