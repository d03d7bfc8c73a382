import { Observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { LoadingBox } from '@/core/overlay';
import { creationParamsOf, type WebViewElement } from './messages';
import { PageLoading } from './PageLoading';
import { WebViewController } from './WebViewController';
import { defaultPlatform } from './WebViewPlatform';
import './web-view.css';

interface Props extends WebViewElement {
  /** In a browser only the server's own pages may use camera and microphone, unless this lets every page do so. */
  mayRecord?: boolean;
  onWebViewCreated?: (controller: WebViewController) => void;
}

/**
 * A server's web page inside a page of the app; it fills the element that it stands in. While it loads the indicator covers
 * only that element, so that the doctor can always go back.
 */
export function WebView(props: Props) {
  const [Platform] = useState(() => WebView.platform);
  const [creationParams] = useState(() => creationParamsOf(props));
  const [loading] = useState(() => new PageLoading());
  const controller = useRef<WebViewController>(undefined);
  const latest = useRef(props);

  useEffect(() => {
    latest.current = props;
    controller.current?.update(followed(props, loading));
  });
  useEffect(
    () => () => {
      loading.end();
      controller.current?.dispose();
    },
    [loading],
  );

  const onCreated = useCallback(
    (viewId: number) => {
      controller.current = new WebViewController(viewId, followed(latest.current, loading));
      latest.current.onWebViewCreated?.(controller.current);
    },
    [loading],
  );

  return (
    <div className="web-view">
      <Platform creationParams={creationParams} onCreated={onCreated} loading={loading} mayRecord={props.mayRecord} />
      <Observer>{() => loading.isOn && <LoadingBox />}</Observer>
    </div>
  );
}

/** How web views are shown from now on; those that are open stay as they are. */
WebView.platform = defaultPlatform();

function followed(element: WebViewElement, loading: PageLoading): WebViewElement {
  return {
    ...element,
    onPageStarted: (url) => {
      loading.start();
      element.onPageStarted?.(url);
    },
    onPageFinished: (url) => {
      loading.end();
      element.onPageFinished?.(url);
    },
  };
}
