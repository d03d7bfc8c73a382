/*
 * Builds the app's title bars through static methods that return ready React elements and keep no
 * state. Some only fill in the props of TitleWidget, others lay out their own header from a back
 * control, pictures or the patients menu, and two pass their argument on to the refresh
 * indicators. What the buttons on the right do is up to the callbacks that the page hands in.
 */
import type { ReactElement } from 'react';
import { RouteNote } from '@/core/navigation';
import { WidgetImage } from '../pictures/WidgetImage';
import { RefreshFooter, RefreshHeader, type RefreshPhase } from '../refresh/indicators';
import { PatientsMenu } from './PatientsMenu';
import { BackControl, TitleWidget } from './TitleWidget';
import './bars.css';

interface TitleAppBarOptions {
  isWhiteTheme?: boolean;
  onBackClickCallback?: () => void;
  title?: string;
}

interface PlainAppBarOptions {
  isWhite?: boolean;
  leftCallback?: () => void;
  rightCallback?: () => void;
  rightTitle?: string;
}

export class NvrAppBar {
  static getTitleAppBarNormal(options: TitleAppBarOptions = {}): ReactElement {
    // Options left out are not passed at all, so TitleWidget decides what happens without them.
    return <TitleWidget {...options} />;
  }

  /**
   * The button's text comes before the title; both are strings, so swapping them would still
   * compile.
   */
  static getTitleAppBarNormalRight(onRight: () => void, rightText: string, title: string): ReactElement {
    return <TitleWidget title={title} rightText={rightText} rightCallback={onRight} />;
  }

  static getTitleAppBarNormalAll(onRight: () => void, rightText: string): ReactElement {
    return <TitleWidget title="营销管理" rightText={rightText} rightCallback={onRight} />;
  }

  /**
   * isWhite switches the bar's class and the dark back control together. The right button depends
   * on rightTitle: without a text there is none, even if rightCallback is given, and with a text
   * but no callback it shows disabled.
   */
  static titleAppbar(title: string, { isWhite = false, leftCallback, rightCallback, rightTitle = '' }: PlainAppBarOptions = {}): ReactElement {
    return (
      <>
        <header className={isWhite ? 'app-bar app-bar-white' : 'app-bar'}>
          <BackControl className="app-bar-control" isDark={isWhite} onBack={leftCallback} />
          <h1 className="app-bar-title">{title}</h1>
          {rightTitle && (
            <button type="button" className="app-bar-control" disabled={!rightCallback} onClick={() => rightCallback?.()}>
              {rightTitle}
            </button>
          )}
        </header>
        <RouteNote />
      </>
    );
  }

  /** `label` tells a screen reader what the picture does. */
  static titleAppbarWithRightImage(onRight: () => void, picture: string, title: string, { label = '更多' } = {}): ReactElement {
    // Unlike titleAppbar, this bar takes no callback for going back and renders no RouteNote.
    return (
      <header className="app-bar">
        <BackControl className="app-bar-control" isDark={false} />
        <h1 className="app-bar-title">{title}</h1>
        <button type="button" className="app-bar-control" aria-label={label} onClick={() => onRight()}>
          {WidgetImage.asset(picture)}
        </button>
      </header>
    );
  }

  /** The bar of the patients tab: 0 invites a patient, 1 makes a group, 2 writes to many. */
  static titleAppbarWithRightImageAndPop(onSelect: (value: number) => void): ReactElement {
    // The empty span is the header's first child, where the other bars have their back control.
    return (
      <header className="app-bar">
        <span />
        <h1 className="app-bar-title">我的患者</h1>
        <PatientsMenu onSelect={onSelect} />
      </header>
    );
  }

  /**
   * onGuide comes first although the messages button is drawn first; both callbacks have the same
   * type, so a swap would go unnoticed by the compiler.
   */
  static getTitleAppBarHomeWidget(onGuide: () => void, onMessages: () => void, unread: number): ReactElement {
    // A two-digit badge is wider and sits further out: 9 unread gives -3, 10 gives -6. The badge
    // stops at 99, so 150 shows as 99 while the spoken label still says 150; at 0 there is no
    // badge.
    const corner = unread < 10 ? -3 : -6;
    return (
      <header className="home-bar">
        <div className="home-bar-title">{WidgetImage.asset('images/page_home_title_icon.png')}</div>
        <div className="home-bar-actions">
          <button type="button" aria-label={unread ? `消息，${unread}条未读` : '消息'} onClick={() => onMessages()}>
            {WidgetImage.asset('images/home_message_bg.png')}
            {unread !== 0 && (
              <span className="home-bar-badge" style={{ top: corner, right: corner }}>
                {Math.min(unread, 99)}
              </span>
            )}
          </button>
          <button type="button" aria-label="执业指南" onClick={() => onGuide()}>
            {WidgetImage.asset('images/page_home_career_guide.png')}
          </button>
        </div>
      </header>
    );
  }

  /** What shows above a list that is pulled down; `RefreshList` has it built in. */
  static getSmartRefreshHeader(phase: RefreshPhase): ReactElement {
    return <RefreshHeader phase={phase} />;
  }

  static getSmartRefreshFooter(isLoading: boolean): ReactElement {
    return <RefreshFooter isLoading={isLoading} />;
  }
}
