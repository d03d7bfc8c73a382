import { useEffect, useState } from 'react';
import { ConfigGlobal, session } from '@/core/config';

const interrupted = new Map<string, object>();

/**
 * A form that outlives an expired sign-in: when the same doctor opens it again for the same subject, he goes on where he
 * was. It stays in memory only.
 */
export function useResumable<T extends object>(subject: string, create: () => T): T {
  const [key] = useState(() => `${ConfigGlobal.currentUser?.id} ${subject}`);
  const [form] = useState(() => (interrupted.get(key) as T | undefined) ?? create());
  useEffect(() => {
    interrupted.delete(key);
    return session.onEnd(() => void interrupted.set(key, form));
  }, [key, form]);
  return form;
}
