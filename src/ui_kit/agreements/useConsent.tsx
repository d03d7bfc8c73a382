import { nav, useRoute } from '@/core/navigation';
import { unavoidable, WidgetDialogAgreementSecond } from './WidgetDialogAgreementSecond';

interface Callbacks {
  onShowAgain: () => void;
  onAgree: () => void;
}

/** The two answers to an agreement dialog. Each closes it; a refusal leads to a second chance. */
export function useConsent({ onShowAgain, onAgree }: Callbacks) {
  const route = useRoute();
  return {
    agree: () => {
      route.close();
      onAgree();
    },
    refuse: () => {
      route.close();
      nav.openDialog(() => <WidgetDialogAgreementSecond onShowAgain={onShowAgain} />, unavoidable);
    },
  };
}
