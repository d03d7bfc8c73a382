/*
 * Shows the buttons built by WidgetButton and CommonButton side by side, mostly with sample labels
 * or with none passed. Both have a bottomButton, so those two exhibits carry the class in their
 * names to stay distinct.
 */
import { CommonButton, CommonTextStyle, WidgetButton, WidgetText } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

/**
 * The illness name gets no callback, so it adds nothing to the log.
 */
export default function Buttons() {
  return (
    <GallerySection title="Buttons">
      {(report) => {
        // One callback serves all the buttons that take one, so the log shows that a tap arrived
        // but not from which button; bottomTwoButton gets it for both of its halves. It is made
        // anew whenever GallerySection renders, because report exists only inside this function.
        const tap = () => report('tap');
        return (
          <>
            <Exhibit name="getBtnNormal">{WidgetButton.getBtnNormal('var(--orange)', WidgetText.getTextNormal('去完成', { fontSize: 12 }), tap, { radius: 22 })}</Exhibit>
            <Exhibit name="getBtnNormalForAll">{WidgetButton.getBtnNormalForAll(tap, '请重试')}</Exhibit>
            <Exhibit name="getBtnNormalForAllNew">{WidgetButton.getBtnNormalForAllNew(tap, '去认证', { fontSize: 18 })}</Exhibit>
            <Exhibit name="getBtnOldNormal">{WidgetButton.getBtnOldNormal(tap, '同意')}</Exhibit>
            <Exhibit name="getBtnNormalWhiteBlack">{WidgetButton.getBtnNormalWhiteBlack(tap, '不同意')}</Exhibit>
            <Exhibit name="getBtnIllnessName">{WidgetButton.getBtnIllnessName('高血压病3级（极高危）')}</Exhibit>
            <Exhibit name="WidgetButton.bottomButton">{WidgetButton.bottomButton(tap, '提现')}</Exhibit>
            <Exhibit name="buttonWithIcon">
              <div style={{ height: 44 }}>{WidgetButton.buttonWithIcon(tap)}</div>
            </Exhibit>
            <Exhibit name="commonButton">{CommonButton.commonButton(CommonTextStyle.buttonTextStyle(), tap)}</Exhibit>
            <Exhibit name="singleConfirmButton">{CommonButton.singleConfirmButton(tap)}</Exhibit>
            <Exhibit name="borderButton">{CommonButton.borderButton(tap, '拍照上传')}</Exhibit>
            <Exhibit name="redBorderButton">{CommonButton.redBorderButton(tap)}</Exhibit>
            <Exhibit name="colorButton">{CommonButton.colorButton(28, tap)}</Exhibit>
            <Exhibit name="CommonButton.bottomButton">{CommonButton.bottomButton(tap)}</Exhibit>
            <Exhibit name="bottomTwoButton">{CommonButton.bottomTwoButton(tap, tap)}</Exhibit>
          </>
        );
      }}
    </GallerySection>
  );
}
