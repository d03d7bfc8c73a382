import { useEffect, useMemo, useState } from 'react';
import { ask, type Answer } from '@/core/ask';
import type { LineData } from './charts/ChartNumbersLine';

interface WeekAnswer<T> extends Answer {
  data?: T[];
}

/** The lines of the patient's current week, which is asked for once. Hand it functions that stay the same. */
export function useWeek<T>(patientId: number, load: (patientId: number) => Promise<WeekAnswer<T>>, draw: (week: T[]) => LineData[]): LineData[] {
  const [week, setWeek] = useState<T[]>([]);
  useEffect(() => {
    let isGone = false;
    void ask(() => load(patientId)).then((answer) => !isGone && answer?.data && setWeek(answer.data));
    return () => {
      isGone = true;
    };
  }, [patientId, load]);
  return useMemo(() => draw(week), [draw, week]);
}
