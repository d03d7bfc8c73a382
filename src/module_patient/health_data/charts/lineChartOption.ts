/*
 * Turns the lines and the top of their scale into options for an ECharts line chart. The days of
 * all lines form one shared axis, and each line places its points by day label, so lines with
 * different days still align. Each point carries two numbers: a capped one for its height and the
 * measured one for the tooltip.
 */
import type { LineSeriesOption } from 'echarts/charts';
import type { GridComponentOption, TooltipComponentOption } from 'echarts/components';
import type { ComposeOption } from 'echarts/core';
import type { ChartNumbersLineProps, LineContentData } from './ChartNumbersLine';

type Option = ComposeOption<LineSeriesOption | GridComponentOption | TooltipComponentOption>;

const grey = '#E5E5E5';
const labels = { color: '#999999', fontSize: 10 };

/**
 * toSorted returns a new array, so the points that came in as props keep their order.
 */
const inOrder = (points: LineContentData[]) => points.toSorted((a, b) => a.time - b.time);

export function lineChartOption({ data, maxY }: ChartNumbersLineProps): Option {
  // Sorting has to come before the labels are taken, as a label holds no year. The Set drops
  // repeated days and keeps the order in which they were added.
  const days = new Set(inOrder(data.flatMap((line) => line.data)).map(({ day }) => day));
  const isEmpty = days.size === 0;
  return {
    animationDuration: 400,
    grid: { left: 0, top: 16, right: 8, bottom: 0, outerBoundsMode: 'same' },
    xAxis: {
      type: 'category',
      // Without a day and a range the axes would not be drawn.
      data: isEmpty ? [''] : [...days],
      axisLine: { lineStyle: { color: grey, width: 1 } },
      axisTick: { show: false },
      axisLabel: labels,
    },
    yAxis: {
      type: 'value',
      min: isEmpty ? 0 : undefined,
      max: maxY,
      axisLine: { show: false },
      axisTick: { show: false },
      splitLine: { lineStyle: { color: grey, width: 0.7 } },
      axisLabel: labels,
    },
    tooltip: {
      trigger: 'axis',
      confine: true,
      // The points may come as an array or as a single one, and flat evens that out. The number is
      // read from measured, so a value of 31.2 on a scale up to 25 stands at 25 but reads 31.2.
      formatter: (points) =>
        [points].flat().map(({ marker, seriesName, name, data }) => `${marker as string}${seriesName} ${name}：${(data as { measured: number }).measured}`).join('<br/>'),
    },
    series: data.map((line) => ({
      type: 'line',
      name: line.name,
      color: line.color,
      // A single measurement makes no line.
      showSymbol: line.data.length === 1,
      symbol: 'circle',
      data: inOrder(line.data).map(({ day, value }) => ({ value: [day, Math.min(value, maxY)], measured: value })),
    })),
  };
}
