import { useEffect, useState } from 'react';
import { UserManagerRepository } from '@/api_repository';
import type { MeChangeAccountListBodyModel } from '@/api_repository/models';
import { outcomeOf } from '@/core/ask';

/** The hospital that the doctor is signed in at, and how many orders wait in all his accounts; no name for his only one. */
export function useCurrentTenant(): { name: string; orderCount: number } {
  const [accounts, setAccounts] = useState<MeChangeAccountListBodyModel[]>([]);
  useEffect(() => {
    void outcomeOf(() => new UserManagerRepository().changeAccountList()).then((outcome) => {
      if (outcome.kind === 'ok') setAccounts(outcome.answer.data ?? []);
    });
  }, []);
  if (accounts.length < 2) return { name: '', orderCount: 0 };
  return {
    name: accounts.find(({ isLoginAccount }) => isLoginAccount)?.tenantName ?? '',
    orderCount: accounts.reduce((sum, { serviceOrderCount = 0 }) => sum + serviceOrderCount, 0),
  };
}
