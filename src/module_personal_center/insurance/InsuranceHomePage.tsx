import { PageCommonEmptyNew } from '@/base_business/page_parts/empty/PageCommonEmptyNew';
import { nav } from '@/core/navigation';
import { NvrAppBar, WidgetImage } from '@/ui_kit';
import './insurance.css';

/** The doctors' liability insurance, which isn't open yet. */
export const InsuranceHomePage = () => (
  <div className="page">
    {NvrAppBar.titleAppbar('我的医责险')}
    <header className="insurance-banner" style={{ backgroundImage: WidgetImage.assetImage('images/page_insurance_home.png') }}>
      <h2>医责险介绍</h2>
      <button type="button" className="finger-room" onClick={() => void nav.push('/pageInsuranceDetail')}>
        点击查看
      </button>
    </header>
    <PageCommonEmptyNew picture="images/page_income_empty.png" text="暂未开通，敬请期待" />
  </div>
);
