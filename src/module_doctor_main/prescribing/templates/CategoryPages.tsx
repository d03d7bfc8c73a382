import { useState, type ReactNode } from 'react';
import { doctorsKinds } from '@/base_business/doctor/profile/doctorProfile';
import { TabPages } from '@/ui_kit/tabs/TabPages';

/** A page for each category of drugs that the doctor may prescribe. */
export function CategoryPages({ children }: { children: (categoryCode: string) => ReactNode }) {
  const [kinds] = useState(doctorsKinds);
  const tabs = kinds.map(({ tabLabel, categoryCode }) => ({ label: tabLabel, page: children(categoryCode) }));
  return <TabPages tabs={tabs} look="chips" />;
}
