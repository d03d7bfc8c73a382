/*
 * Pages through the system's templates of one category and draws each with the shared
 * `TemplateCard`. They can be picked at most: no `onUse` is passed and there are no actions for
 * editing or deleting.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { CommonSystemRpBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { TemplateCard } from './TemplateCard';

interface Props {
  categoryCode: string;
  /**
   * Given, a tap anywhere on a card hands over its template; left out, the cards don't react.
   */
  onPick?: (template: CommonSystemRpBodyItemModel) => void;
}

/** The templates that the platform offers. */
export function SystemRpHomeTabPage({ categoryCode, onPick }: Props) {
  const templates = useRecordList(() => new RecordList((page) => new PrescriptionManagerRepository().prescriptionSystemTemplateList(page, categoryCode)));
  return (
    <PagedListView list={templates}>
      {(template) => (
        <TemplateCard key={template.id} template={template} categoryCode={categoryCode} onTap={onPick && (() => onPick(template))} />
      )}
    </PagedListView>
  );
}
