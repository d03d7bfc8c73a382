/*
 * Shows the four sources of income as sections under a banner, all from the constant `incomes` and
 * framed by `GuideFrame`. Nothing is loaded and no state is kept.
 */
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { GuideFrame } from './GuideFrame';

/**
 * The order here is the order on the page. `number` is a picture's path and the React key too, so
 * no two entries may share one.
 */
const incomes = [
  {
    number: 'images/welcome_guide_number_1.png',
    title: '在线问诊',
    description: '注册认证通过后，医生可通过“医生工作室-服务设置”开通在线问诊服务获得收入',
  },
  {
    number: 'images/welcome_guide_number_2.png',
    title: '随诊服务',
    description: '患者扫描医生二维码加入医生诊室，医生可设置随诊服务获得收入',
  },
  {
    number: 'images/welcome_guide_number_3.png',
    title: '慢病管理',
    description: '医生通过“Nuvarel工作室-慢病管理”配置慢病管理服务包推荐患者使用后可获得收入',
  },
  {
    number: 'images/welcome_guide_number_4.png',
    title: '处方',
    description: '医生为患者开具处方，患者购买确认收货后，医生可获得执业服务收入',
  },
];

/** What a certified doctor earns from. */
export function WelcomeMainGuideMoney() {
  // The banner's picture goes into a style, so `assetImage` has to give a CSS value there, while
  // `asset` gives something to render.
  return (
    <GuideFrame title="收入指南">
      <div className="guide-money-tip" style={{ backgroundImage: WidgetImage.assetImage('images/welcome_guide_money_tip_icon.png') }}>
        <h2>收入指南</h2>
        <p>执业服务收入有哪些？</p>
      </div>
      <div className="guide-incomes">
        {incomes.map(({ number, title, description }) => (
          <section key={number}>
            {WidgetImage.asset(number, { width: 32, height: 32 })}
            <h3>{title}</h3>
            <p>{description}</p>
          </section>
        ))}
        {WidgetImage.asset('images/welcome_guide_info_icon.png', { width: '100%' })}
      </div>
    </GuideFrame>
  );
}
