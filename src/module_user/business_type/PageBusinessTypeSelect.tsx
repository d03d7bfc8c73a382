/*
 * Lets the doctor choose among the kinds of business that the tenant offers. The controller
 * fetches the offered types, and the page filters its fixed list by them. Each card that remains
 * leads either into the first step of that business or to a picture explaining it. When the fetch
 * fails there are no types, so a retry takes the place of the cards.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { useWayHome } from '@/base_business/doctor/tenant_check/useWayHome';
import { nav } from '@/core/navigation';
import { W } from '@/core/screen';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { BusinessTypeController } from './BusinessTypeController';
import { PageLearnMoreAsk, PageLearnMoreInquiry } from './PageLearnMore';
import './business_type.css';

/**
 * The type has to equal the tenant's code exactly, as it decides whether the card is shown.
 */
interface Business {
  type: string;
  icon: string;
  title: string;
  description: string;
  learnMore: ReactNode;
  open: () => void;
}

/**
 * This order is the order on the screen, however the tenant's types are sorted. A type without an
 * entry here is passed over: for WLZS and ABC only the consulting room appears.
 */
const businesses: Business[] = [
  {
    type: 'ZXZL',
    icon: 'images/page_business_type_inquiry.png',
    title: '在线诊疗业务',
    description: '通过互联网医院为大众提供复诊开药，在线问诊等服务',
    learnMore: <PageLearnMoreInquiry />,
    // The route casts this object straight to the props of DoctorCertifyStep2, so both keys have
    // to be there.
    open: () => void nav.push('/doctor_certify_step2', { commitType: 'login', onBackType: 'pop' }),
  },
  {
    type: 'WLZS',
    icon: 'images/page_business_type_ask.png',
    title: '网络诊室业务',
    description: '帮助医生管理患者，打造个人品牌，支持私域流量变现',
    learnMore: <PageLearnMoreAsk />,
    open: () => void nav.push('/pageConsultInfoSetting', { isLogin: true, onBackType: 'pop' }),
  },
];

/**
 * Has to be an observer, because types and hasFailed change after the first drawing. Until the
 * first answer types is empty and hasFailed is false, so neither cards nor a retry are seen.
 */
export const PageBusinessTypeSelect = observer(function PageBusinessTypeSelect() {
  // The initializer runs once for each mounted page; a controller made anew at every render would
  // lose the fetched types.
  const [controller] = useState(() => new BusinessTypeController());
  const goHome = useWayHome();
  // The void makes the effect return undefined. React would otherwise take the returned promise
  // for a cleanup function.
  useEffect(() => void controller.getTenantBusinessType(), [controller]);

  return (
    <main className="business-type">
      {NvrAppBar.titleAppbar('选择业务', { isWhite: true, leftCallback: goHome })}
      <div className="business-type-body">
        <header className="business-type-header" style={{ backgroundImage: WidgetImage.assetImage('images/page_business_type_back.png') }}>
          {WidgetImage.asset('images/page_business_type_logo.png', { height: W(44) })}
          <p>医生在线执业首选平台</p>
        </header>
        <h2 className="business-type-question">请选择业务类型</h2>
        {businesses
          .filter(({ type }) => controller.types.includes(type))
          .map((business) => (
            <BusinessCard key={business.type} business={business} />
          ))}
        {controller.hasFailed && <PageCommonRetry onRetry={() => void controller.getTenantBusinessType()} />}
      </div>
    </main>
  );
});

/**
 * The page behind learnMore is an element made once with the list above, so opening it needs
 * nothing from the controller.
 */
function BusinessCard({ business }: { business: Business }) {
  return (
    <section className="business-card">
      <div className="business-card-about">
        {WidgetImage.asset(business.icon, { width: W(48) })}
        <div>
          <h3>{business.title}</h3>
          <p>{business.description}</p>
        </div>
      </div>
      <div className="business-card-actions">
        <button type="button" className="business-card-more" onClick={() => nav.openPage(() => business.learnMore)}>
          了解更多
          {WidgetImage.asset('images/common_arrow_blue.png')}
        </button>
        {CommonButton.colorButton(W(28), business.open)}
      </div>
    </section>
  );
}
