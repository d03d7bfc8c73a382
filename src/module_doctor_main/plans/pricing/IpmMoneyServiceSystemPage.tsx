import { NvrAppBar, WidgetImage } from '@/ui_kit';
import './pricing.css';

/** How plans are priced, and what a doctor earns with them. */
export function IpmMoneyServiceSystemPage() {
  return (
    <div className="page plan-pricing">
      {NvrAppBar.getTitleAppBarNormal({ title: '全病程定价收入服务系统' })}
      <main>{WidgetImage.asset('images/ipm_money_system.png', { width: '100%', fit: 'cover' })}</main>
    </div>
  );
}
