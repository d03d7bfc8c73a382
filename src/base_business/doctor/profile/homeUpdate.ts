import { homeApi } from '@/api_repository';
import { outcomeOf } from '@/core/ask';
import { session } from '@/core/config';
import { adoptDoctor } from './adoptDoctor';

/** Brings the signed-in doctor's record up to date after he has changed his profile; a failure isn't worth a word. */
export async function homeUpdate(): Promise<void> {
  const outcome = await outcomeOf(() => homeApi.getHomeData());
  if (outcome.kind !== 'ok' || !outcome.answer.data) return;
  adoptDoctor(outcome.answer.data.doctorBasicInfoRes);
  session.save();
}
