/*
 * Shows one piece of health advice under a fixed heading.
 */
import './charts.css';

export function HealthTipWidget({ tip }: { tip: string }) {
  return (
    <section className="health-card">
      <h2>健康建议</h2>
      <p className="health-card-tip">{tip}</p>
    </section>
  );
}
