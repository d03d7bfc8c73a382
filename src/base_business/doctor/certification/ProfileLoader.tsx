import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { accountApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { PageCommonRetry } from '../../page_parts/empty/PageCommonRetry';
import type { DoctorProfile } from './DoctorForm';

interface Props {
  /** Stands above until the form has come. */
  bar: ReactNode;
  /** The whole page of the form. */
  children: (profile: DoctorProfile) => ReactNode;
}

/** For forms that replace what the server has about the doctor: none can be filled in before that is known. */
export function ProfileLoader({ bar, children }: Props) {
  const [profile, setProfile] = useState<DoctorProfile | 'failed'>();
  const load = useCallback(() => {
    const asked = ask(() => accountApi.getDoctorAccountInfo(), { loading: true });
    void asked.then((answer) => setProfile(answer?.data ?? 'failed'));
  }, []);
  useEffect(load, [load]);
  if (profile && profile !== 'failed') return children(profile);
  return (
    <div className="page">
      {bar}
      {profile && <PageCommonRetry onRetry={load} />}
    </div>
  );
}
