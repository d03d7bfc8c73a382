/*
 * Shows a fixed list of four services under a line saying that completing the doctor registration
 * opens them. It takes no props and keeps no state.
 */
import { WidgetImage } from '@/ui_kit';
import './CertifyHeader.css';

/**
 * `label` is also the React key of its row, so two entries must not share one.
 */
const services = [
  { icon: 'images/page_certify_message.png', label: '在线咨询' },
  { icon: 'images/page_certify_prescription.png', label: '辅助开处方' },
  { icon: 'images/page_certify_patient.png', label: '患者管理' },
  { icon: 'images/page_certify_qrcode.png', label: '二维码名片' },
];

/** What a certification opens up, on the green band behind the form. */
export function CertifyHeader() {
  return (
    <div className="certify-header">
      <p>完成注册医生开通以下服务</p>
      <ul>
        {services.map(({ icon, label }) => (
          <li key={label}>
            <span>{WidgetImage.asset(icon)}</span>
            {label}
          </li>
        ))}
      </ul>
    </div>
  );
}
