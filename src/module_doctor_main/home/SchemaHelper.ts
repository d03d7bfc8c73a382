import { orderApi, prescriptionApi } from '@/api_repository';
import type { MedicineSuggestContentModel, OneOrderDataModel } from '@/api_repository/models';
import { outcomeOf } from '@/core/ask';
import { nav, openWhenCalm } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { rejectedPrescription } from '../../base_business/enumerations';

/** A link's query, each key with all its values. */
export type LinkParameters = Readonly<Record<string, readonly string[]>>;

/** Links into the app, from text messages, web pages and pushes. */
export class SchemaHelper {
  /** Returns to the main page and opens what the link names; `onOrder` takes the order of a link to one. */
  static openApp(parameters: LinkParameters | undefined, onOrder: (answer: OneOrderDataModel) => void): void {
    const numberAt = (key: string) => wholeNumber(parameters?.[key]?.[0]);
    const type = numberAt('type');
    if (type === undefined) return;
    // A main page that the doctor is on already has shown him its news.
    if (nav.top?.name !== '/') nav.reset('/');
    if (type === 1) {
      void nav.push('/online_consulting_page');
      return;
    }
    const id = numberAt(type === 2 ? 'prescriptionOrderId' : 'id');
    if (id === undefined) return;
    if (type === 2) void openPrescription(id);
    if (type === 3) void openOrder(id, onOrder);
    if (type === 4) void nav.push('/pageExamineOrderDetail', id);
    if (type === 5) void nav.push('/pageDetectionReportOrderDetail', id);
  }
}

async function openPrescription(id: number): Promise<void> {
  const outcome = await outcomeOf(() => prescriptionApi.getPrescriptionOrder(id));
  if (!('answer' in outcome)) return;
  const { data } = outcome.answer;
  await openWhenCalm(() => showPrescription(data));
}

function showPrescription(data: MedicineSuggestContentModel | undefined): void {
  const title = '原始处方';
  if (data?.status === rejectedPrescription) {
    void nav.push('/page_pic_reject_view', {
      title,
      url: data.pdf,
      cause: data.refusedReason,
      orderRejectItemEntity: data,
    });
  } else if (data?.pdf) {
    void nav.push('/page_pic_view', { title, url: data.pdf });
  } else {
    overlay.showToast('处方已失效');
  }
}

async function openOrder(id: number, onOrder: (answer: OneOrderDataModel) => void): Promise<void> {
  const outcome = await outcomeOf(() => orderApi.getOne(id));
  if ('answer' in outcome) await openWhenCalm(() => onOrder(outcome.answer));
}
