import { WidgetBgDecorationTool } from '@/ui_kit';
import './mall.css';

/** What there is to pay in score, at the end of a page. */
export const PayBar = ({ score, onPay }: { score: number; onPay: () => void }) => (
  <footer className="pay-bar">
    <p style={WidgetBgDecorationTool.bgRadiusOnlyLeft()}>
      应付：<strong>{score}</strong>
      <small>积分</small>
    </p>
    <button type="button" style={WidgetBgDecorationTool.bgRadiusOnlyRight()} onClick={onPay}>
      去支付
    </button>
  </footer>
);
