/*
 * Looks up the heading and hint for an order's state number. States 2 and 3 share icon and colour
 * and differ in title; an absent state is looked up as 0, which has no entry, and so gets the
 * fallback.
 */
import type { StatusLook } from './StatusCard';

const doing = { icon: 'images/common_status_doing.png', color: 'var(--orange)' };
const inService = { ...doing, title: '服务中' };

const statuses: Record<number, { look: StatusLook; hint: string }> = {
  2: { look: { ...doing, title: '新建' }, hint: '等待医生接诊...' },
  3: { look: inService, hint: '等待上传检测报告...' },
  4: { look: { icon: 'images/page_medicine_suggest_result_pass_icon.png', color: 'var(--green)', title: '已完成' }, hint: '服务已完成......' },
};

/** How the pages of examinations and interpretations tell an order's state. */
export const serviceStatus = (state: number | undefined) => statuses[state ?? 0] ?? { look: inService, hint: '服务已完成......' };
