/*
 * Shows two code entry fields, a box type with isPassword set in a 36 pixel frame and an underline
 * type in a 45 pixel frame, and passes each submitted code to report. The second also reports
 * which element has the focus, read at the moment of submission.
 */
import { VerificationBox, VerificationBoxItemType } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

export default function Codes() {
  return (
    <GallerySection title="Codes">
      {(report) => (
        <>
          <Exhibit name="VerificationBox password">
            <div style={{ height: 36 }}>
              <VerificationBox type={VerificationBoxItemType.box} isPassword itemWidget={36} onSubmitted={(code) => report('password', code)} />
            </div>
          </Exhibit>
          <Exhibit name="VerificationBox">
            <div style={{ height: 45 }}>
              <VerificationBox type={VerificationBoxItemType.underline} onSubmitted={(code) => report('code', code, document.activeElement?.tagName)} />
            </div>
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
