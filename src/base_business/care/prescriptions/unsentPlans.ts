import { createAtom } from 'mobx';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { parseJson, stringifyJson } from '@/core/records';

interface UnsentPlan {
  /** Its prescription. */
  id: number;
  patientId?: number;
}

const changes = createAtom('unsent plans');
const keyOfDoctor = () => `unsent_plans_${ConfigGlobal.currentUser?.id ?? ''}`;

function save(plans: UnsentPlan[]): void {
  if (plans.length) NvrSharePreference.setStringCache(keyOfDoctor(), stringifyJson(plans));
  else NvrSharePreference.remove(keyOfDoctor());
  changes.reportChanged();
}

/**
 * The signed-in doctor's plans that have not gone to their patients: no list of the server's leads back to them. They outlive
 * his signing out, so the phone knows mere ids; all else is the server's to tell.
 */
export const unsentPlans = {
  get all(): UnsentPlan[] {
    changes.reportObserved();
    return parseJson(NvrSharePreference.getStringCache(keyOfDoctor()) || '[]') as unknown as UnsentPlan[];
  },

  add(plan: UnsentPlan): void {
    save([...this.all, plan]);
  },

  /** The id may come from an address. */
  remove(id: number | string | null): void {
    save(this.all.filter((plan) => String(plan.id) !== String(id)));
  },
};
