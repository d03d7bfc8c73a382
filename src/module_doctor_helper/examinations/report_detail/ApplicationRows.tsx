/*
 * Shows a row for the application form and one for the consent form. Each can be tapped only if
 * its address is there: the first is built from the report's ids, the second is taken from the
 * report as it is.
 */
import type { ReportModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';
import { CommonListItem } from '@/ui_kit';

/** What the patient filled in and signed for the examination. Forms that don't exist can't be opened. */
export function ApplicationRows({ report }: { report: ReportModel }) {
  const { informedConsentForm: url } = report;
  const form = formAddress(report);
  return (
    <>
      <Row title="申请单" onTap={form && ((title) => void nav.push('PageExamineServiceForm', { title, url: form }))} />
      <Row title="知情同意书" onTap={url && ((title) => void nav.push('/page_pic_view', { title, url }))} />
    </>
  );
}

function formAddress({ formSaasId, formId, fillId }: ReportModel): string {
  // Only undefined rules out formId, so 0 still counts as an id. The empty text returned here is
  // what disables the row.
  if (!formSaasId || formId === undefined || !fillId) return '';
  // Encoding keeps a value from breaking up the query: a fillId of 'a&b' is sent as a%26b.
  const query = Object.entries({ formSaasId, formId, fillId }).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `${ConfigGlobal.requestFormBaseUrl}?${query.join('&')}`;
}

/**
 * The type allows '' because callers write address && handler, which gives '' when the address is
 * empty.
 */
const Row = ({ title, onTap }: { title: string; onTap?: '' | ((title: string) => void) }) => (
  <button type="button" className="application-row" disabled={!onTap} onClick={() => onTap && onTap(title)}>
    {CommonListItem.simpleListItem2(title)}
  </button>
);
