/*
 * Runs a web form in a frame with two ways out: onBack lets the web page go back first, onArrow
 * closes the route at once.
 */
import { useWebPage } from '@/base_business/web/view/useWebPage';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { useRoute } from '@/core/navigation';

export interface FormArguments {
  title: string;
  url: string;
}

/** The application form as the server shows it. */
export function PageExamineServiceForm({ title, url }: FormArguments) {
  const route = useRoute();
  const { view, goBack } = useWebPage();
  // The answer must be awaited: a bare promise is truthy, and the route would then never close
  // from here.
  const back = async () => {
    if (!(await goBack())) route.close();
  };
  return (
    <WebPageFrame title={title} onBack={() => void back()} onArrow={() => route.close()}>
      <WebView {...view} initialUrl={url} userAgent="nvr_examination_form" debuggingEnabled={import.meta.env.DEV} />
    </WebPageFrame>
  );
}
