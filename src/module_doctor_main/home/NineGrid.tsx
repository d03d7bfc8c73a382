/*
 * Draws the configured features as a grid of buttons, each with its picture and red count. The
 * entries come from DoctorHelper with the home data, and a tap goes through openApproved, which
 * also gets reload. Whether the grid is folded is the only state kept here.
 */
import { useState } from 'react';
import type { HomeBody } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { openApproved } from './certifiedDoctor';
import { RedCount } from './RedCount';

const firstRow = 4;

interface Props {
  home: HomeBody;
  reload: () => void;
}

/** The features that the hospital offers; the first row until the doctor asks for more. */
export function NineGrid({ home, reload }: Props) {
  const [gridCollapsed, setGridCollapsed] = useState(true);
  const isHidden = (route = '') => DoctorHelper.isConDoctor() && route === '/pageConsultationList';
  // Filtering comes before any counting, so a hidden entry neither leaves a gap nor brings up the
  // toggle.
  const entries = DoctorHelper.buildMainConfigForJGG(home).filter(({ routeName }) => !isHidden(routeName));
  if (entries.length === 0) return null;
  return (
    <section className="home-card home-grid">
      <div className="home-grid-cells">
        {entries.slice(0, gridCollapsed ? firstRow : undefined).map(({ routeName, menuName, expandIcon = '', redCount }, index) => (
          <button key={index} type="button" onClick={() => openApproved(routeName, reload)}>
            <span className="home-counted">
              {WidgetImage.getImageRect(8, W(40), expandIcon, W(40))}
              <RedCount count={redCount} />
            </span>
            <span className="home-grid-name">{menuName}</span>
          </button>
        ))}
      </div>
      {entries.length > firstRow && (
        <button type="button" className="home-grid-toggle finger-room" aria-expanded={!gridCollapsed} onClick={() => setGridCollapsed(!gridCollapsed)}>
          {gridCollapsed ? '查看更多' : '收起更多'}
          {WidgetImage.asset('images/common_to_right.png')}
        </button>
      )}
    </section>
  );
}
