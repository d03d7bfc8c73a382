import type { Route } from '@/core/navigation';
import { queryOf } from '@/core/utils/queryOf';
import { ToastUtil } from '@/ui_kit';

/** Closes the page with 1 once its web page goes to the address that tells of a submitted questionnaire. */
export function decideNavigation(url: string, route: Route): 'prevent' | 'navigate' {
  if (queryOf(url).get('nvrType') !== 'question') return 'navigate';
  ToastUtil.show('提交成功');
  route.close(1);
  return 'prevent';
}
