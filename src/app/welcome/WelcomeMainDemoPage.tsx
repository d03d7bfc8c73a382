/*
 * Draws a fixed home screen out of five blocks inside a refresh list, with nothing to load. The
 * header's button, the two service cards, the patients card and the platform card all end in
 * `openSignIn`, while the two entries of the guide card push routes of their own. On mounting, the
 * page also asks for the agreement, and agreeing leads to a date being fetched and kept in the
 * preferences.
 */
import { useEffect } from 'react';
import { askForAgreement } from '@/base_business/doctor/contracts/askForAgreement';
import { ContractController } from '@/base_business/doctor/contracts/ContractController';
import { NvrSharePreference } from '@/core/config';
import { nav } from '@/core/navigation';
import { H } from '@/core/screen';
import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { RefreshList } from '@/ui_kit/refresh/RefreshList';
import { openSignIn } from './openSignIn';
import './WelcomeMainDemoPage.css';

/**
 * `RefreshList` is given a list whose `refresh` resolves at once, so a pull ends without a
 * request. It stands outside the component so that each render passes the same object.
 */
const nothingToLoad = { refresh: () => Promise.resolve() };

/** The doctor's home with sample figures, for visitors. */
export function WelcomeMainDemoPage() {
  // The empty dependency list ties the question to mounting, not to each render. The arrow hands
  // back what `askForAgreement` returns, and React takes that as the cleanup for when the page
  // goes.
  useEffect(() => askForAgreement({ onAgree: () => void keepAgreementDate() }), []);
  return (
    <RefreshList list={nothingToLoad} className="demo-home">
      <div className="demo-home-background" />
      <DoctorHeader />
      <ServiceCards />
      <PatientsCard />
      <GuideCard />
      <PlatformCard />
    </RefreshList>
  );
}

async function keepAgreementDate(): Promise<void> {
  // The argument is awaited before `setIntCache` is called, so a failed request writes nothing and
  // an earlier value stays.
  NvrSharePreference.setIntCache('user_agreement_date', await new ContractController().getAgreementDate());
}

function DoctorHeader() {
  return (
    <header className="demo-header">
      <h1>
        {WidgetImage.asset('images/welcome_logo.png')}
        ·互联网医院
      </h1>
      <p>领先的互联网医院</p>
      {WidgetButton.getBtnNormalForAllNew(openSignIn, '立即登录', { bgColor: '#fff', textColor: 'var(--green)' })}
    </header>
  );
}

function ServiceCards() {
  return (
    <div className="demo-services">
      <button type="button" className="demo-card" onClick={openSignIn}>
        {WidgetImage.asset('images/welcome_menu_normal.png')}
        在线问诊
      </button>
      <button type="button" className="demo-card" onClick={openSignIn}>
        {WidgetImage.asset('images/welcome_menu_video.png')}
        视频问诊
      </button>
    </div>
  );
}

/**
 * The numbers are literals, the same for each visitor, and the whole card is one button.
 */
function PatientsCard() {
  return (
    <button type="button" className="demo-card demo-section" onClick={openSignIn}>
      <strong>我的患者</strong>
      {WidgetSmall.layoutFourStat(H(90), 382, 354, 36)}
    </button>
  );
}

/**
 * This card leads to two places, so the card is a plain box with two buttons in it; a button may
 * not contain another.
 */
function GuideCard() {
  return (
    <div className="demo-card demo-guides">
      <button type="button" onClick={() => void nav.push('/page_welcome_main_back')}>
        {WidgetImage.asset('images/welcome_menu_back.png')}
        <span>
          备案指南
          <small>只需两步轻松备案</small>
        </span>
      </button>
      <button type="button" onClick={() => void nav.push('/page_welcome_main_money')}>
        {WidgetImage.asset('images/welcome_menu_money.png')}
        <span>
          收入攻略
          <small>多元化收入阳光</small>
        </span>
      </button>
    </div>
  );
}

/**
 * The parts are spans because HTML allows only inline content within a button.
 */
function PlatformCard() {
  return (
    <button type="button" className="demo-card demo-section" onClick={openSignIn}>
      <strong>平台保障</strong>
      <span className="demo-platform">
        <span>
          {WidgetImage.asset('images/guide_platform_doctor.png', { width: '100%' })}
          互联网医院牌照
        </span>
        <span>
          {WidgetImage.asset('images/guide_platform_back.png', { width: '100%' })}
          最高等级认证信息安全保护
        </span>
      </span>
    </button>
  );
}
