/*
 * Answers small questions about the signed-in doctor and turns codes into labels, icons and list
 * positions. The prescribing functions all draw on `prescriptionKinds`, so tabs, types and
 * category codes agree. `ConfigGlobal` is read anew on every call, so an answer follows the
 * current user. Unknown codes lead to a fallback value rather than an error.
 */
import type { MedicineSearchItemModel, ProcessTypeModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import type { ReactNode } from 'react';
import { readOccupationTypes } from '../certification/occupationTypes';
import type { PrescriptionType } from '../../enumerations';
import { prescriptionKinds, type PrescriptionKind } from './prescriptionKinds';

/** Whether the signed-in doctor runs an online consulting room. */
export function isConDoctor(): boolean {
  return ConfigGlobal.currentUser?.businessType === 'WLZS';
}

export function getDoctorCertName(businessType: string | undefined): string {
  // Every other type, a missing one included, gets the second name.
  return businessType === 'WLZS' ? '健康服务认证' : '执业服务认证';
}

/** What the signed-in doctor may prescribe, in the order of the tabs. */
export function doctorsKinds(): PrescriptionKind[] {
  const codes = readOccupationTypes(ConfigGlobal.currentUser?.occupationType);
  // Filtering the table, not the doctor's codes, keeps the tab order and ignores repeated codes.
  return prescriptionKinds.filter((kind) => codes.includes(kind.occupationCode));
}

export function getPrescriptionType(): PrescriptionType[] {
  return doctorsKinds().map((kind) => kind.type);
}

export function getMedicineType({ categoryCode }: Pick<MedicineSearchItemModel, 'categoryCode'>): number {
  // 0 is no `PrescriptionType`, so a code without a number matches none.
  return wholeNumber(categoryCode) ?? 0;
}

export function getCateCodeByTabName(label: string): string {
  // An unknown label falls back to the category of the first tab, '西药'.
  return prescriptionKinds.find((kind) => kind.tabLabel === label)?.categoryCode ?? '001';
}

/** The position of a stored processing code such as "01_02" among the first-level types; past their end for an unknown one. */
export function getMedicineProcessTypeModelFirst(code: string | undefined, model: ProcessTypeModel | undefined): number {
  const first = firstPart(code);
  return positionOf(first, model?.data);
}

/** The same code's position among the children of its first-level type. */
export function getMedicineProcessTypeModelSecond(code: string | undefined, model: ProcessTypeModel | undefined): number {
  const first = firstPart(code);
  if (first === undefined) return 0;
  // Children carry the whole code: "01_02" is sought among the children of "01", not "02". An
  // unknown first-level type has no children to search, which gives 0.
  return positionOf(code, model?.data?.findLast((type) => type.code === first)?.children);
}

function firstPart(code: string | undefined): string | undefined {
  const parts = code?.split('_');
  // Exactly two parts are required: "01" and "01_02_03" both count as no code.
  return parts?.length === 2 ? parts[0] : undefined;
}

function positionOf(code: string | undefined, types: { code?: string }[] | undefined): number {
  // Without a code or a list the first position is taken.
  if (code === undefined || !types) return 0;
  const position = types.findIndex((type) => type.code === code);
  // Among three types an unknown code gives 3, which points at no entry, unlike a missing code's
  // 0.
  return position < 0 ? types.length : position;
}

const fileIcons: Record<string, string> = {
  '.jpg': 'images/common_pic_icon.png',
  '.png': 'images/common_pic_icon.png',
  '.jpeg': 'images/common_pic_icon.png',
  '.doc': 'images/common_doc_icon.png',
  '.docx': 'images/common_doc_icon.png',
  '.pdf': 'images/common_pdf_icon.png',
};

export function getFileImageIconByDot(extension: string): ReactNode {
  // The keys are lower case with the dot, so ".PDF" finds its icon and "pdf" doesn't.
  const icon = fileIcons[extension.toLowerCase()];
  // `AttachmentList` relies on the null to put the PDF icon in its place.
  return icon ? WidgetImage.asset(icon, { width: 24, height: 24 }) : null;
}

const meetingStates: Record<string, string> = {
  WAITING: '待会诊',
  PROCESSING: '会诊中',
  WAIT_WRITE: '待填写',
  DONE: '已完成',
  CANCLED_YQ: '已取消',
  CANCLED_SY: '已取消',
  REFUSE: '会诊驳回',
};

export function getMeetingStatus(code: string | undefined): string {
  return meetingStates[code ?? ''] ?? '';
}

const serviceIcons: Record<string, string> = {
  TWWZ: 'images/common_shop_yszx_icon.png',
  YYTX: 'images/common_shop_yyzd_icon.png',
  HJKP: 'images/common_shop_bbjd_icon.png',
  ZHSF: 'images/common_shop_jkpg_icon.png',
};

export function getIconPathByShopServiceType(code: string | undefined): string {
  return serviceIcons[code ?? ''] ?? '';
}

export function getPatientAllLabels(): string[] {
  // A label without a name stays as an empty text, so positions match those in `patientLabels`.
  return ConfigGlobal.patientLabels.map((label) => label.labelName ?? '');
}
