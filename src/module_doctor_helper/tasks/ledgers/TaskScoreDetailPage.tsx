/*
 * Lists the doctor's score records page by page under a card with three totals. The bloc loads
 * both, and a tap on a row pushes the record itself to the detail route, which takes it as its
 * argument.
 */
import { observer } from 'mobx-react-lite';
import type { TaskScoreTotalBodyModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { nav } from '@/core/navigation';
import { withDecimals } from '@/core/utils/withDecimals';
import { NvrAppBar } from '@/ui_kit';
import { LedgerRow } from './LedgerRow';
import { TaskScoreDetailBloc } from './TaskScoreDetailBloc';
import './ledgers.css';

/**
 * The observer has to wrap this component, since items and totalBodyModel are read here, in its
 * render; Totals gets a plain value and observes nothing. While there are no items, the header is
 * false and no totals show.
 */
export const TaskScoreDetailPage = observer(function TaskScoreDetailPage() {
  const scores = useRecordList(() => new TaskScoreDetailBloc());
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '积分明细' })}
      <PagedListView list={scores} header={scores.items.length > 0 && <Totals totals={scores.totalBodyModel} />}>
        {(record, position) => {
          const { score = 0, scoretype = 1 } = record;
          // The position serves as key because equal records would share any key built from their
          // fields.
          return (
            <LedgerRow
              key={position}
              record={record}
              amount={(scoretype === 1 ? '+' : '-') + withDecimals(score)}
              color={score > 0 ? 'var(--orange)' : 'var(--red)'}
              onTap={() => void nav.push('/pageTaskScoreItemDetail', record)}
            />
          );
        }}
      </PagedListView>
    </div>
  );
});

function Totals({ totals }: { totals?: TaskScoreTotalBodyModel }) {
  const columns = [
    ['当前积分', totals?.score],
    ['累计收入', totals?.scoreIncome],
    ['累计支出', totals?.scoreExpend],
  ] as const;
  // A total that hasn't arrived shows as a bare 0; one that has, 0 included, goes through
  // withDecimals.
  return (
    <div className="detail-card score-totals">
      {columns.map(([name, amount]) => (
        <span key={name}>
          <strong>{amount === undefined ? '0' : withDecimals(amount)}</strong>
          {name}
        </span>
      ))}
    </div>
  );
}
