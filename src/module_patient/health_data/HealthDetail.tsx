/*
 * Lays out the page about one measurement, shared by blood glucose, blood pressure and heart rate.
 * HealthDetail keeps the texts for itself and passes the record, gauge and values on to
 * HealthResult. The record's result drives all that is a verdict: the word and the colour through
 * resultOf, and the advice through tips.
 */
import type { ReactNode } from 'react';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { ChartPercentFan } from './charts/ChartPercentFan';
import { HealthStandardWidget } from './charts/HealthStandardWidget';
import { HealthTipWidget } from './charts/HealthTipWidget';
import { resultOf } from './results';
import './health-data.css';

/**
 * The value has to lie between 0 and max. It is not limited here, so callers cap it first, as
 * blood glucose does with Math.min(num, 15) for a max of 15.
 */
interface Gauge {
  caption: string;
  value: number;
  max: number;
}

/**
 * The label is also the React key of its row, so labels must differ within one list.
 */
type Value = readonly [label: string, value: ReactNode];

interface ResultProps {
  record: { recordTime: number; result: number };
  gauge: Gauge;
  values: readonly Value[];
}

/** When it was measured, how the server judges it, and the values. */
export function HealthResult({ record: { recordTime, result }, gauge, values }: ResultProps) {
  return (
    <section className="health-result">
      <time>{TimeUtil.getNowTimeFormat1({ milliseconds: recordTime })}</time>
      <ChartPercentFan value={gauge.value} max={gauge.max} title={gauge.caption} resultText={resultOf(result).word} result={result} />
      <dl>
        {values.map(([label, value]) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
    </section>
  );
}

interface Props extends ResultProps {
  title: string;
  standard: string;
  example?: string;
  /** The advice by the server's judgement. */
  tips: Record<number, string>;
}

/**
 * A result without an entry in tips gets the text 未知结果, so tips need not cover each number the
 * server may send.
 */
export function HealthDetail({ title, standard, example = '', tips, ...measured }: Props) {
  return (
    <div className="page health-page">
      {NvrAppBar.titleAppbar(title)}
      <main className="page-cards health-detail">
        <HealthResult {...measured} />
        <HealthStandardWidget standard={standard} example={example} />
        <HealthTipWidget tip={tips[measured.record.result] ?? '未知结果'} />
      </main>
    </div>
  );
}
