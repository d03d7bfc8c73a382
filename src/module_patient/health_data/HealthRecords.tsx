import type { ReactNode } from 'react';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import type { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { resultOf } from './results';
import './health-data.css';

interface Measurement {
  id: number;
  recordTime: number;
  source: string;
}

interface Props<T extends Measurement> {
  title: string;
  records: RecordList<T>;
  /** A line between the rows, in place of some space. */
  isDivided?: boolean;
  /** The page about one record. */
  detail: (record: T) => ReactNode;
  /** What was measured. */
  children: (record: T) => ReactNode;
}

/** All that a patient has measured of one kind. */
export function HealthRecords<T extends Measurement>({ title, records, isDivided = false, detail, children }: Props<T>) {
  return (
    <section className="health-records">
      <h2>{title}</h2>
      <PagedListView list={records} className={isDivided ? 'health-rows health-rows-divided' : 'health-rows'}>
        {(record) => (
          <button key={record.id} type="button" onClick={() => void nav.openPage(() => detail(record))}>
            <span className="health-measured">{children(record)}</span>
            <span>上传时间：{TimeUtil.getNowTimeFormat1({ milliseconds: record.recordTime })}</span>
            <span>数据来源： {record.source}</span>
          </button>
        )}
      </PagedListView>
    </section>
  );
}

/** A value with the server's judgement of it. */
export function Measured({ label, value, result }: { label: string; value: ReactNode; result: number }) {
  const { icon, word } = resultOf(result);
  return (
    <span>
      {label}
      {value}
      <span role="img" aria-label={word}>
        {WidgetImage.asset(icon)}
      </span>
    </span>
  );
}
