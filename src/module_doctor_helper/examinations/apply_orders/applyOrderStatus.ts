/**
 * Maps an order's status to its title, colour and icon: COMMIT counts as submitted, any other
 * value as completed.
 */
const submitted = { title: '已提交', color: 'var(--blue)', icon: 'images/pass_circle_blue.png' };
const completed = { title: '已完成', color: 'var(--green)', icon: 'images/page_medicine_suggest_result_pass_icon.png' };

export const isSubmitted = (status: string): boolean => status === 'COMMIT';

export const applyOrderStatus = (status: string) => (isSubmitted(status) ? submitted : completed);
