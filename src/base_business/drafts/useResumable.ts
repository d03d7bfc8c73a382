import { useEffect, useState } from 'react';
import { ConfigGlobal, session } from '@/core/config';

const interrupted = new Map<string, object>();

/**
 * A form that outlives an expired sign-in: when the same doctor opens it again for the same subject, he goes on where he
 * was. It stays in memory only. The subject names all that the form started from, lest it hide what has changed elsewhere
 * meanwhile; a form without a subject ends with its page.
 */
export function useResumable<T extends object>(subject: string | undefined, create: () => T): T {
  const [key] = useState(() => `${ConfigGlobal.currentUser?.id} ${subject}`);
  const [form] = useState(() => (interrupted.get(key) as T | undefined) ?? create());
  useEffect(() => {
    interrupted.delete(key);
    if (subject === undefined) return undefined;
    return session.onEnd(() => void interrupted.set(key, form));
  }, [key, subject, form]);
  return form;
}
