/*
 * Shows a patient's latest weight, blood glucose, blood pressure and heart rate as four cards,
 * each opening the list of that measure. The controller fetches the answer and keeps it in an
 * observable field; measuresOf turns it into card data, with placeholders for what is absent. The
 * cards are therefore there, and can be tapped, before the answer comes or when it fails.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { PatientRecentHealthContentModel } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { PatientRecentHealthController } from './PatientRecentHealthController';
import './health.css';

/**
 * The observer wrapper redraws the cards when healthModel is replaced; without it they would keep
 * their placeholders.
 */
export const PagePatientHealthExamine = observer(function PagePatientHealthExamine({ patientId }: { patientId: number }) {
  const controller = useOwned(() => new PatientRecentHealthController());
  // Asks again when the patient changes, not on every redraw.
  useEffect(() => void controller.getHealthMonitor(patientId), [controller, patientId]);
  return (
    <section className="recent-health">
      <h2>健康检测</h2>
      {measuresOf(controller.healthModel?.data).map(({ name, icon, tint, page, values }) => (
        <button key={name} type="button" style={{ color: tint }} onClick={() => void nav.push(page, { patientId })}>
          <span className="recent-health-name">
            {WidgetImage.asset(icon)}
            {name}
            {WidgetImage.asset('images/common_to_right_black.png')}
          </span>
          <span className="recent-health-values">
            {values.map(([label, value]) => (
              <span key={label}>
                <strong>{value}</strong>
                {label}
              </span>
            ))}
          </span>
        </button>
      ))}
    </section>
  );
});

/**
 * Stands for a value that wasn't measured or hasn't arrived.
 */
const missing = '**';

/**
 * Builds the four cards in their fixed order. Within a card the labels serve as React keys, so
 * they must differ; the heart rate's second pair is blank but still takes up a place.
 */
function measuresOf(recent: Partial<PatientRecentHealthContentModel> = {}) {
  // Each kind may be missing on its own. The fallbacks use ?? or test the whole record, so a
  // measured 0 is shown as 0. Without a glucose record the interval isn't 0 either, and the label
  // reads "饭后两小时/mmol" above the placeholder.
  const { weightListResp: weight, bloodGlucoseListResp: glucose, bloodPressureListResp: pressure, heartRateListResp: heart } = recent;
  return [
    {
      name: '体重信息',
      icon: 'images/patient_health_icon_weight.png',
      tint: '#13B5C4',
      page: 'PagePatientWeightList',
      values: [
        ['身高/cm', weight?.height ?? missing],
        ['体重/kg', weight?.weight ?? missing],
        ['BMI', weight ? withDecimals(weight.bmi) : missing],
      ],
    },
    {
      name: '血糖信息',
      icon: 'images/patient_health_icon_blood_glucose.png',
      tint: 'var(--orange)',
      page: 'PagePatientBloodGlucoseList',
      values: [
        [glucose?.timeInterval === 0 ? '空腹/mmol' : '饭后两小时/mmol', glucose ? withDecimals(glucose.num) : missing],
        ['记录时间', glucose ? TimeUtil.getNowTimeFormat7(glucose.recordTime) : missing],
      ],
    },
    {
      name: '血压信息',
      icon: 'images/patient_health_icon_blood_pressure.png',
      tint: 'var(--blue)',
      page: 'PagePatientBloodPressureList',
      values: [
        ['收缩压参考值', pressure?.high ?? missing],
        ['舒张压参考值', pressure?.low ?? missing],
      ],
    },
    {
      name: '心率信息',
      icon: 'images/patient_health_icon_heart_rate.png',
      tint: 'var(--red)',
      page: 'PagePatientHeartRateList',
      values: [
        ['心率/bpm', heart?.rate ?? missing],
        ['', ''],
      ],
    },
  ] as const;
}
