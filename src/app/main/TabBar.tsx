/*
 * Draws the frame of tabs: a stack of pages with a bar of buttons below. It keeps no state; the
 * caller passes the tabs and the selected position, and a tap only reports its position through
 * onSelect. Pages and buttons come from the same array, so a position means the same in both.
 */
import type { ReactNode } from 'react';
import { pictureOf } from '@/ui_kit/images/pictureOf';
import './TabBar.css';

export interface Tab {
  /**
   * React tells the pages and buttons apart by this, so it has to be unique in the bar and stay
   * the same when a tab is inserted.
   */
  key: string;
  label: string;
  pictures: { normal: string; selected: string };
  /** Shown on the picture while above 0. */
  badge?: number;
  /**
   * Mounted from the start, even while another tab is in sight.
   */
  page: ReactNode;
}

/** What the bar shows of each tab, for doctors and visitors alike. */
export const tabHeads = {
  home: {
    key: 'home',
    label: '工作室',
    pictures: { normal: 'images/page_main_tab_normal.png', selected: 'images/page_main_tab_selected.png' },
  },
  patients: {
    key: 'patients',
    label: '我的患者',
    pictures: { normal: 'images/page_patient_tab_normal.png', selected: 'images/page_patient_tab_selected.png' },
  },
  school: {
    key: 'school',
    label: '学术中心',
    pictures: { normal: 'images/page_school_tab_normal.png', selected: 'images/page_school_tab_selected.png' },
  },
  me: {
    key: 'me',
    label: '个人中心',
    pictures: { normal: 'images/page_me_tab_normal.png', selected: 'images/page_me_tab_selected.png' },
  },
};

interface Props {
  tabs: Tab[];
  /** A position in the bar. */
  selected: number;
  onSelect: (position: number) => void;
}

/** The tabs' pages, all alive with one in sight, above the bar that chooses between them. */
export function TabFrame({ tabs, selected, onSelect }: Props) {
  // Pages out of sight are inert: they keep their state but take no taps or focus. Because of the
  // keys, a page whose position shifts from 2 to 3 isn't built anew. A selected position outside
  // the array would leave every page inert.
  return (
    <div className="page">
      <div className="tab-frame-pages">
        {tabs.map(({ key, page }, position) => (
          <div key={key} className="tab-frame-page" inert={position !== selected}>
            {page}
          </div>
        ))}
      </div>
      <nav className="tab-bar">
        {tabs.map((tab, position) => (
          <TabButton key={tab.key} tab={tab} isSelected={position === selected} onClick={() => onSelect(position)} />
        ))}
      </nav>
    </div>
  );
}

function TabButton({ tab, isSelected, onClick }: { tab: Tab; isSelected: boolean; onClick: () => void }) {
  const { label, pictures, badge = 0 } = tab;
  // The picture has an empty alt text because the label already names the button.
  return (
    <button type="button" className="tab-bar-button" aria-current={isSelected ? 'page' : undefined} onClick={onClick}>
      <span className="tab-bar-picture">
        <img src={pictureOf(isSelected ? pictures.selected : pictures.normal)} alt="" />
        {badge > 0 && <span className="tab-bar-badge">{badge}</span>}
      </span>
      {label}
    </button>
  );
}
