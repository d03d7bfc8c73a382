import { apiClient } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';

export async function openContract(id: number): Promise<void> {
  const answer = await ask(() => apiClient.contract(id), { loading: true });
  if (!answer) return;
  void nav.push('/pageContract', { title: answer.data?.title ?? '', content: answer.data?.content ?? '' });
}
