import type { CertifySearchItemModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';

/** What the search page of the master data looks for. */
export const MasterData = { hospitals: 1, departments: 2, regions: 3 };

const titles = ['主任医师', '副主任医师', '主治医师', '医师', '医士'];
const educations = [
  '无',
  '小学',
  '初中',
  '高中/中专/技工学校',
  '大专',
  '本科',
  '硕士研究生',
  '博士研究生',
  '传统医学师承和确有专长',
  '未知',
  '其他',
];

/** The rows of a doctor's profile that are chosen, not typed: every profile form offers the same. */
export const doctorChoices = {
  /** Nothing when the doctor goes back without a choice. */
  hospital: () => nav.push<CertifySearchItemModel>('/certify_search', { type: MasterData.hospitals }),

  /** `hospitalId` is empty until a hospital was chosen on the same form. */
  department: (hospitalId: string) => nav.push<CertifySearchItemModel>('/certify_search', { type: MasterData.departments, hciId: hospitalId }),

  title: (selected: string, onChanged: (title: string) => void) =>
    WidgetDialog.genBottomSelectDialog(titles, { title: '请选择职称', selected, onChanged }),

  education: (selected: string, onChanged: (education: string) => void) =>
    WidgetDialog.genBottomSelectDialog(educations, { title: '请选择学历', selected, onChanged }),
};
