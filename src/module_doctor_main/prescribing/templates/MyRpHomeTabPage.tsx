/*
 * Lists a category's templates in one of two modes, chosen by `onUse`. With it, cards offer to
 * turn a template into a prescription and can't be swiped; without it, each card sits in a row
 * that swipes open to edit or delete. The button for adding a template stays in both modes, and
 * the list is refreshed after adding, editing and deleting.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { CommonRpBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { SwipeRow, SwipeRows, WidgetButton } from '@/ui_kit';
import { TemplateCard } from './TemplateCard';

interface Props {
  categoryCode: string;
  onPick?: (template: CommonRpBodyItemModel) => void;
  /** For a consultation: turns a template into a prescription. Templates aren't changed there. */
  onUse?: (template: CommonRpBodyItemModel) => void;
}

const repository = new PrescriptionManagerRepository();

/** What the doctor often prescribes. */
export function MyRpHomeTabPage({ categoryCode, onPick, onUse }: Props) {
  const templates = useRecordList(() => new RecordList((page) => repository.prescriptionTemplateList(page, categoryCode)));

  // Called with a template it changes that one; without, it opens the same page for a new one in
  // this category. The refresh waits for the page to close and happens whether or not anything was
  // saved.
  const edit = async (template?: CommonRpBodyItemModel) => {
    await nav.push('/pageAddCommonRp', { argsRpData: template, cateCode: categoryCode });
    void templates.refresh();
  };
  const remove = async ({ id = 0 }: CommonRpBodyItemModel) => {
    await ask(() => repository.prescriptionTemplateDelete(id), { loading: true });
    // Also after a failure: the template may be gone although no answer came.
    void templates.refresh();
  };
  // Serves both modes. A callback that is absent stays undefined instead of being wrapped, because
  // `TapCard` and `TemplateCard` decide by its presence whether to show a button.
  const card = (template: CommonRpBodyItemModel) => (
    <TemplateCard
      key={template.id}
      template={template}
      categoryCode={categoryCode}
      onTap={onPick && (() => onPick(template))}
      onUse={onUse && (() => onUse(template))}
    />
  );

  return (
    <>
      <SwipeRows className="template-rows">
        <PagedListView list={templates}>
          {(template) =>
            onUse ? card(template) : (
              <SwipeRow
                key={template.id}
                actions={[
                  { key: 'edit', text: '编辑', color: '#fff', onClick: () => void edit(template) },
                  { key: 'delete', text: '删除', color: '#fff', onClick: () => void remove(template) },
                ]}
              >
                {card(template)}
              </SwipeRow>
            )
          }
        </PagedListView>
      </SwipeRows>
      <footer className="bottom-bar">{WidgetButton.getBtnOldNormal(() => void edit(), '添加常用处方')}</footer>
    </>
  );
}
