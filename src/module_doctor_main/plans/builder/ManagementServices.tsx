/*
 * Draws a card with a switch and the services of a template. It keeps no state: the switch shows
 * `isOn`, and a tap only calls `onSwitch`, so the caller has to pass the new value back in. The
 * services stay listed when the switch is off.
 */
import type { CommonSystemRpServeModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { WidgetImage } from '@/ui_kit';
import './builder.css';

interface Props {
  services?: CommonSystemRpServeModel[];
  isOn: boolean;
  onSwitch: () => void;
}

/** What the platform does for the patient while the plan runs. */
export function ManagementServices({ services = [], isOn, onSwitch }: Props) {
  return (
    <section className="prescription-card">
      <h2 className="plan-heading">
        管理服务
        <button type="button" role="switch" aria-checked={isOn} aria-label="管理服务" onClick={onSwitch}>
          {WidgetImage.asset(isOn ? 'images/switch_on_icon.png' : 'images/switch_off_icon.png')}
        </button>
      </h2>
      <ul className="plan-services">
        {services.map(({ type, typeDesc = '' }, position) => {
          // A type without an icon still gets its row, with the text and the tick.
          const icon = DoctorHelper.getIconPathByShopServiceType(type);
          return (
            <li key={position}>
              {icon && WidgetImage.asset(icon)}
              <span>{typeDesc}（系统可代执行）</span>
              {WidgetImage.asset('images/common_check_green.png')}
            </li>
          );
        })}
      </ul>
    </section>
  );
}
