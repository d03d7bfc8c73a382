/*
 * Lets the doctor pick a template document for an interpretation. A tap on a row opens a preview,
 * and the preview's answer decides what follows: taking the document closes this page with it as
 * the result, and anything else leaves the list open for another choice.
 */
import { CommonManagerRepository } from '@/api_repository';
import { CommonFileModel, type DetectionReportTemplateListItemEntity } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav, useRoute } from '@/core/navigation';
import { NvrAppBar, WidgetImage } from '@/ui_kit';
import './templates.css';

/**
 * Identifies a template by name and address together, so two files called "A" at different
 * addresses stay apart. The list and the React rows use the same key.
 */
const keyOf = ({ name = '', fileUrl = '' }: DetectionReportTemplateListItemEntity) => `${name} ${fileUrl}`;

/** Closes with the document that the doctor takes over after he has seen it. */
export function DetectionReportTemplateListPage() {
  const page = useRoute<CommonFileModel>();
  const templates = useRecordList(() => new RecordList((pageNo) => new CommonManagerRepository().reportTemplateList(pageNo), keyOf));

  const preview = async ({ name = '', fileUrl: url = '' }: DetectionReportTemplateListItemEntity) => {
    // Falsy when the preview closes without the document being taken.
    const isTaken = await nav.push('/pageWebViewToReport', { title: name, url, isShowBottomButton: true });
    // The page that opened this one receives the model as the result of its push. Rows without an
    // address are disabled, so a tap can't lead here with nothing to open.
    if (isTaken) page.close(new CommonFileModel({ name, url }));
  };

  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '报告解读模板' })}
      <PagedListView list={templates} className="interpretation-templates-rows">
        {(template) => (
          <button key={keyOf(template)} type="button" disabled={!template.fileUrl} onClick={() => void preview(template)}>
            <span>{template.name}</span>
            {WidgetImage.asset('images/common_to_right.png')}
          </button>
        )}
      </PagedListView>
    </div>
  );
}
