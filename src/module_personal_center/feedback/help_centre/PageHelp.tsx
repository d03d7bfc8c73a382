/*
 * Shows a plain help page whose one entry is the row for phoning the service.
 */
import { HelpPhoneRow } from '@/base_business/page_parts/help_topics/HelpRow';
import { NvrAppBar } from '@/ui_kit';

export function PageHelp() {
  return (
    <div className="page help-page">
      {NvrAppBar.titleAppbar('帮助与客服')}
      <main className="page-cards">
        <HelpPhoneRow />
      </main>
    </div>
  );
}
