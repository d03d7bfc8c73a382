/*
 * Shows the introduction as slides that scroll sideways, with dots that follow the swipe. The
 * scroll position decides which slide is current; the state only mirrors it for the dots. Skipping
 * and the button on the last slide both close the route, and the page itself opens nothing
 * afterwards.
 */
import { useState, type UIEvent } from 'react';
import { NvrSharePreference } from '@/core/config';
import { useRoute } from '@/core/navigation';
import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { PageViewDotIndicator } from '@/ui_kit/banners/PageViewDotIndicator';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './WelcomeGuidePage.css';

/**
 * The titles serve as keys, so they must differ. The last entry gets the button, whatever the
 * number of slides.
 */
const slides = [
  { picture: 'images/welcome_guide_icon_1.png', title: '专属医师', subtitle: '轻松问诊，拥有专属医师服务' },
  { picture: 'images/welcome_guide_icon_2.png', title: '远程复诊', subtitle: '随时随地在线互动，在线病例' },
  { picture: 'images/welcome_guide_icon_3.png', title: '在线处方', subtitle: '为患者在线秒开处方' },
];

/** Three slides after the first sign-in. Whoever opened them goes on when they close. */
export function WelcomeGuidePage() {
  const route = useRoute();
  const [current, setCurrent] = useState(0);
  // Counts as shown from the start, however the doctor leaves it.
  useState(() => NvrSharePreference.setBoolCache('welcome_guide_show', true));

  const close = () => route.close();
  // Rounding switches the dot halfway: with a width of 400, an offset of 190 is still slide 0 and
  // 210 is slide 1.
  const followSwipe = ({ currentTarget: { scrollLeft, clientWidth } }: UIEvent<HTMLElement>) =>
    setCurrent(Math.round(scrollLeft / clientWidth));

  return (
    <main className="welcome-guide">
      <button type="button" className="welcome-guide-skip" onClick={close}>
        跳过
      </button>
      <div className="welcome-guide-slides" tabIndex={0} aria-label="功能介绍" onScroll={followSwipe}>
        {slides.map(({ picture, title, subtitle }, index) => (
          <section key={title} className="welcome-guide-slide">
            {WidgetImage.asset(picture)}
            <h2>{title}</h2>
            <p>{subtitle}</p>
            <div className="welcome-guide-enter">
              {index === slides.length - 1 && WidgetButton.getBtnNormalForAllNew(close, '进入主页', { fontSize: 16 })}
            </div>
          </section>
        ))}
      </div>
      <div className="welcome-guide-dots">
        <PageViewDotIndicator currentItem={current} count={slides.length} />
      </div>
    </main>
  );
}
