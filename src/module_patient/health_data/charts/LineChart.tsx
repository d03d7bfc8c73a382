/*
 * Draws the lines with ECharts into a div that fills the role of an image. One effect creates the
 * chart and disposes of it, the other passes it new options when the data or the scale changes,
 * and the two share it through a ref.
 */
import { LineChart as LineSeries } from 'echarts/charts';
import { GridComponent, TooltipComponent } from 'echarts/components';
import { init, use as register, type EChartsType } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { useEffect, useRef } from 'react';
import type { ChartNumbersLineProps } from './ChartNumbersLine';
import { lineChartOption } from './lineChartOption';

// The core build of ECharts knows only what is registered, so a further series type or component
// in lineChartOption has to be added here too.
register([LineSeries, GridComponent, TooltipComponent, SVGRenderer]);

export function LineChart({ data, maxY }: ChartNumbersLineProps) {
  const box = useRef<HTMLDivElement>(null);
  const chart = useRef<EChartsType>(undefined);
  // Must stay above the effect that sets the options: React runs effects in the order they are
  // declared, and the second one needs chart.current to be filled.
  useEffect(() => {
    const drawn = init(box.current);
    chart.current = drawn;
    // ECharts does not follow the size of its element by itself.
    const observer = new ResizeObserver(() => drawn.resize());
    observer.observe(box.current!);
    return () => {
      observer.disconnect();
      drawn.dispose();
    };
  }, []);
  // Merged with what is drawn already, the lines would keep their old order.
  useEffect(() => chart.current!.setOption(lineChartOption({ data, maxY }), { notMerge: true }), [data, maxY]);
  return <div ref={box} role="img" aria-label={data.map(({ name }) => name).join('、')} />;
}
