import { lazyComponent } from '@/core/lazyComponent';
import './charts.css';

export interface LineContentData {
  /** In milliseconds; orders the days. */
  time: number;
  /** As it stands below the chart. */
  day: string;
  value: number;
}

export interface LineData {
  data: LineContentData[];
  name: string;
  color: string;
}

export interface ChartNumbersLineProps {
  data: LineData[];
  /** The top of the scale; what is higher stands there. */
  maxY: number;
}

/** The chart library is large; it comes with the first chart. */
const LineChart = lazyComponent(async () => (await import('./LineChart')).LineChart);

export function ChartNumbersLine(props: ChartNumbersLineProps) {
  return (
    <div className="line-chart">
      <LineChart {...props} />
    </div>
  );
}
