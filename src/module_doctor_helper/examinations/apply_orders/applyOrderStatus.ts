const submitted = { title: '已提交', color: '#1890FF', icon: 'images/pass_circle_blue.png' };
const completed = { title: '已完成', color: '#1AB370', icon: 'images/page_medicine_suggest_result_pass_icon.png' };

export const isSubmitted = (status: string): boolean => status === 'COMMIT';

export const applyOrderStatus = (status: string) => (isSubmitted(status) ? submitted : completed);
