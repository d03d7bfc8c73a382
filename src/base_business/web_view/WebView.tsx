import { useCallback, useEffect, useRef, useState } from 'react';
import { creationParamsOf, type WebViewElement } from './messages';
import { WebViewController } from './WebViewController';
import { defaultPlatform } from './WebViewPlatform';

interface Props extends WebViewElement {
  onWebViewCreated?: (controller: WebViewController) => void;
}

/** A server's web page inside a page of the app; it fills the element that it stands in. */
export function WebView(props: Props) {
  const [Platform] = useState(() => WebView.platform);
  const [creationParams] = useState(() => creationParamsOf(props));
  const controller = useRef<WebViewController>(undefined);
  const latest = useRef(props);

  useEffect(() => {
    latest.current = props;
    controller.current?.update(props);
  });
  useEffect(() => () => controller.current?.dispose(), []);

  const onCreated = useCallback((viewId: number) => {
    controller.current = new WebViewController(viewId, latest.current);
    latest.current.onWebViewCreated?.(controller.current);
  }, []);

  return <Platform creationParams={creationParams} onCreated={onCreated} />;
}

/** How web views are shown from now on; those that are open stay as they are. */
WebView.platform = defaultPlatform();
