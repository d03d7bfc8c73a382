/*
 * Lists case collections with a search field and opens the web page of the one that is tapped. The
 * field and the list view share one SearchedList, which asks the repository for a page and the
 * current search text. After the web page closes, its result decides whether the list is loaded
 * again.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MarkingCollectListBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { showPermissionDenied } from '@/base_business/phone/permissions/showPermissionDenied';
import { SearchedList } from '@/core/list';
import { W } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { SearchFieldWidget, WidgetImage } from '@/ui_kit';
import { openTask } from '../openTask';
import { StatusText, type StatusTexts } from '../StatusText';

/**
 * A collection without a state is looked up as 0, which isn't listed, so StatusText draws nothing
 * for it.
 */
const statuses: StatusTexts = { 1: ['未开始', 'var(--red)'], 2: ['进行中', 'var(--orange)'], 3: ['已结束', 'var(--blue)'], 4: ['已过期', 'var(--green)'] };

/** Calls for cases. */
export function TabCaseCollectPage() {
  // Without a search text the name is undefined; the default turns it into an empty one for the
  // repository.
  const collections = useRecordList(
    () => new SearchedList<MarkingCollectListBodyItemModel>((page, name = '') => new PrescriptionManagerRepository().collectList(page, name)),
  );
  const open = async ({ redirectSaasUrl }: MarkingCollectListBodyItemModel) => {
    // Not awaited, so the web page opens without waiting for the doctor's answer; a refusal is
    // left to showPermissionDenied.
    void PermissionUtil.requestPermissionAll(showPermissionDenied);
    const result = await openTask('病例征集', redirectSaasUrl);
    // 1 means that something was handed in. After merely looking, the list stays as it is and
    // isn't fetched again.
    if (result === 1) void collections.refresh();
  };
  return (
    <>
      <SearchFieldWidget hint="搜索病例" isWhiteStyle onChanged={collections.search} />
      <PagedListView list={collections}>
        {(collection) => (
          <button key={collection.id} type="button" onClick={() => void open(collection)}>
            {WidgetImage.getImageRect(8, W(202), collection.backgroundPic ?? '', '100%')}
            <span className="marketing-card collection-text">
              <strong>{collection.name}</strong>
              <span className="marketing-foot">
                <time>{TimeUtil.getNowTimeFormat2(collection.createTime ?? 0)}</time>
                <StatusText texts={statuses} status={collection.states ?? 0} />
              </span>
            </span>
          </button>
        )}
      </PagedListView>
    </>
  );
}
