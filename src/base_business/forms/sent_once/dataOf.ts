import type { Answer } from '@/core/ask';

/** What an answer brings, for looking something up: a refusal fails like a lost answer. */
export async function dataOf<T>(call: Promise<Answer & { data?: T }>): Promise<T | undefined> {
  const { code, data } = await call;
  if (code !== 0) throw new Error(`a look-up was refused: ${code}`);
  return data;
}
