/*
 * Ties the paths of the prescribing pages to their components. Each page module is imported
 * dynamically, so its code is fetched separately from this table, and the argument types are
 * imported as types only, which keeps the pages out of this module at run time. Where an entry has
 * a second function, it turns what was handed over on navigation into the page's props. The casts
 * check nothing at run time, so whoever navigates must pass the right shape.
 */
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import type { PrescriptionType } from '@/base_business/enumerations';
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { MedicineAddArguments } from './drug_line/MedicineAdd';
import type { HerbListArguments } from './herbal/MedicineChineseAdd';
import type { RejectedPictureArguments } from './rejected/PageOnePicRejectView';
import type { PrescribingArguments } from './start/PagePrescriptionAddMedicine';
import type { TemplateArguments } from './templates/AddCommonRpPage';
import type { MedicineBoxArguments } from './templates/HomeMyMedicinePage';
import type { TemplateBoxArguments } from './templates/PageMyRpBox';
import type { ToSignArguments } from './to_sign/MedicineSuggestToSign';

/**
 * The keys are the strings given to nav.push and nav.replace, so a path has to change in both
 * places. Arguments mostly pass through as the props themselves, with a few exceptions. The editor
 * gets a bare prescription, wrapped here as a prop, and '' becomes undefined, which is what
 * PagePrescriptionAddMedicine sends when it has none. The drug search likewise gets a bare type,
 * and '/pageMyMedicineHome' may be opened without arguments.
 */
export const prescribingRoutes: RouteTable = {
  '/page_medicine_suggest': lazyPage(
    async () => (await import('./start/PagePrescriptionAddMedicine')).PagePrescriptionAddMedicine,
    (args) => args as PrescribingArguments,
  ),
  '/page_medicine_add': lazyPage(
    async () => (await import('./drug_line/MedicineAdd')).MedicineAdd,
    (args) => args as MedicineAddArguments,
  ),
  '/page_medicine_chinese_add': lazyPage(
    async () => (await import('./herbal/MedicineChineseAdd')).MedicineChineseAdd,
    (args) => args as HerbListArguments,
  ),
  '/page_medicine_detail_edit': lazyPage(
    async () => (await import('./editor/MedicineDetailEditPage')).MedicineDetailEditPage,
    (args) => ({ prescription: (args || undefined) as MedicineSuggestContentModel | undefined }),
  ),
  '/page_medicine_to_sign': lazyPage(
    async () => (await import('./to_sign/MedicineSuggestToSign')).MedicineSuggestToSign,
    (args) => args as ToSignArguments,
  ),
  '/page_prescription_service_list_for_doctor': lazyPage(
    async () => (await import('./rejected/PagePrescriptionServiceListTabReject')).PagePrescriptionServiceListTabReject,
  ),
  '/page_pic_reject_view': lazyPage(
    async () => (await import('./rejected/PageOnePicRejectView')).PageOnePicRejectView,
    (args) => args as RejectedPictureArguments,
  ),
  '/page_medicine_search': lazyPage(
    async () => (await import('./search/MedicineSearchPage')).MedicineSearchPage,
    (args) => ({ type: args as PrescriptionType }),
  ),
  '/pageMedicineChineseSearch': lazyPage(async () => (await import('./search/MedicineSearchChinesePage')).MedicineSearchChinesePage),
  '/page_illness_search': lazyPage(async () => (await import('./search/IllnessSearchPage')).IllnessSearchPage),
  '/pageMyMedicineHome': lazyPage(
    async () => (await import('./templates/HomeMyMedicinePage')).HomeMyMedicinePage,
    (args) => (args ?? {}) as MedicineBoxArguments,
  ),
  '/pageMyRpBox': lazyPage(
    async () => (await import('./templates/PageMyRpBox')).PageMyRpBox,
    (args) => args as TemplateBoxArguments,
  ),
  '/pageAddCommonRp': lazyPage(
    async () => (await import('./templates/AddCommonRpPage')).AddCommonRpPage,
    (args) => args as TemplateArguments,
  ),
};
