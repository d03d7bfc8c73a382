/*
 * Shows the flow banner and the dot indicator with sample pictures. Banner taps go through report
 * into the log of GallerySection, while the indicator follows state kept here.
 */
import { useState } from 'react';
import { W } from '@/core/screen';
import { PageViewDotIndicator, WidgetFlowBanner } from '../..';
import { pictureOf } from '../../images/pictureOf';
import { Exhibit, GallerySection } from '../GallerySection';

/**
 * Built once when the module loads, so the first banner gets the same array on each render.
 */
const pictures = [1, 2, 3].map((slide) => pictureOf(`images/welcome_guide_icon_${slide}.png`));

export default function Banners() {
  // Runs through 0, 1, 2 and back to 0, as (2 + 1) % 3 is 0, which keeps it below the count of 3.
  const [page, setPage] = useState(0);
  return (
    <GallerySection title="Banners">
      {(report) => (
        <>
          <Exhibit name="WidgetFlowBanner">
            <WidgetFlowBanner images={pictures} height={W(160)} onTap={(index) => report('banner', index)} />
          </Exhibit>
          <Exhibit name="WidgetFlowBanner with one picture">
            <WidgetFlowBanner images={pictures.slice(0, 1)} height={W(160)} onTap={(index) => report('single', index)} />
          </Exhibit>
          <Exhibit name="PageViewDotIndicator">
            <PageViewDotIndicator currentItem={page} count={3} />
            <button type="button" onClick={() => setPage((page + 1) % 3)}>
              Next page
            </button>
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
