import { resultOf } from '../results';
import './charts.css';

interface Props {
  /** From 0 to `max`. */
  value: number;
  max: number;
  title: string;
  resultText: string;
  result: number;
}

/** A gauge that is open at its bottom, with the verdict in its middle. */
export function ChartPercentFan({ value, max, title, resultText, result }: Props) {
  const color = ChartPercentFan.percentColor(result);
  return (
    <div className="percent-fan" role="meter" aria-label={title} aria-valuemin={0} aria-valuemax={max} aria-valuenow={value}>
      <svg viewBox="-75 -75 150 150" fill="none">
        <path d={arc(66, 60)} stroke="#fff" strokeWidth="8" strokeLinecap="round" />
        <path d={arc(50, 80)} stroke="#f2eeeb" strokeOpacity=".5" strokeWidth="16" />
        {value > 0 && (
          <path d={arc(66, 60)} pathLength="100" strokeDasharray={`${(value / max) * 100} 200`} stroke={color} strokeWidth="8" strokeLinecap="round" />
        )}
      </svg>
      <div className="percent-fan-middle">
        <strong style={{ color }}>{resultText}</strong>
        {title}
      </div>
    </div>
  );
}

ChartPercentFan.percentColor = (result: number): string => resultOf(result).color;

/** A circle around the middle, clockwise, that leaves so many degrees open at its bottom. */
function arc(radius: number, opening: number): string {
  const half = (opening / 2) * (Math.PI / 180);
  const [x, y] = [radius * Math.sin(half), radius * Math.cos(half)];
  return `M${-x} ${y}A${radius} ${radius} 0 1 1 ${x} ${y}`;
}
