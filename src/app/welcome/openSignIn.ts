import { nav } from '@/core/navigation';

/** Over the visitor's page, so that going back returns to it. */
export function openSignIn(): void {
  void nav.push('/login', { jumpType: 100 });
}
