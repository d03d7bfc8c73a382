import './charts.css';

/** The values that are normal, and how they are worked out. */
export function HealthStandardWidget({ standard, example }: { standard: string; example: string }) {
  return (
    <section className="health-card">
      <h2>参考范围</h2>
      <p>{standard}</p>
      <p className="health-card-example">{example}</p>
    </section>
  );
}
