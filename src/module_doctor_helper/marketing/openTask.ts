import { nav } from '@/core/navigation';

/** Opens the web page of a task; gives 1 once the doctor has handed something in there. */
export const openTask = (title = '', url = ''): Promise<unknown> => nav.push('/page_inapp_web_view', { title, url, closeForce: '1' });
