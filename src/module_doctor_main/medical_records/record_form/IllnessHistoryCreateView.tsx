import type { OrderItemEntity } from '@/api_repository/models';
import { RecordPage } from '../RecordPage';
import { CreateViewBody } from './CreateViewBody';

export interface RecordFormArguments {
  /** The consultation that the record is of; its `caseHistoryId` is 0 for a new record. */
  argsOrderItemEntity?: OrderItemEntity;
}

export function IllnessHistoryCreateView({ argsOrderItemEntity: order }: RecordFormArguments) {
  return (
    <RecordPage title="写病历" caseHistoryId={order?.caseHistoryId ?? 0}>
      {(record) => <CreateViewBody record={record} order={order} />}
    </RecordPage>
  );
}
