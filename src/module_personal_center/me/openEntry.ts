/*
 * Opens the page behind a menu entry. Most codes have a fixed route in a table; the service
 * records first need their tabs fetched, so they take a path of their own.
 */
import { CommonManagerRepository } from '@/api_repository';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';

/** Each entry's page with its argument, by the entry's code. */
const pages: Record<string, [route: string, args?: unknown]> = {
  GRZY: ['me_detail'],
  EWMMP: ['/me_qrcode'],
  FWSZ1: ['/page_me_service_setting_list'],
  DZGL: ['/addressListPage', { withSelect: false }],
  BZZX: ['/pageHelpCenter'],
  WDYZX: ['/pageInsuranceHome'],
  GYJL: ['PatientMedicationListPage'],
  YHKGL: ['page_card_manage', false],
};

export function openEntry(code = ''): void {
  // Each table entry is a tuple that is spread into nav.push: DZGL becomes a push of its route
  // with { withSelect: false }, GRZY one without an argument. A code that is neither in the table
  // nor FWJL does nothing.
  const page = pages[code];
  if (page) void nav.push(...page);
  else if (code === 'FWJL') void openServiceRecords();
}

/**
 * The tabs are asked for first and passed to the page as its argument; an answer without data
 * passes an empty list.
 */
function openServiceRecords(): Promise<void> {
  return askThenOpen(
    () => new CommonManagerRepository().orderServiceRecordTab(),
    ({ data }) => nav.push('page_me_service_list', data ?? []),
    { loading: true },
  );
}
