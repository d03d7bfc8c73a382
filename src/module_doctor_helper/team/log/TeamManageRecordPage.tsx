/*
 * Lists the log of the doctor's team page by page, with a placeholder for an empty log. RecordList
 * gets the loader and keyOf, and the same keyOf gives React its keys, so both tell entries apart
 * by the same fields.
 */
import { SchoolManagerRepository } from '@/api_repository';
import type { TeamMemberLogListItemModel } from '@/api_repository/models';
import { PageCommonEmptyNew } from '@/base_business/page_parts/empty/PageCommonEmptyNew';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import '../team.css';

/** Entries have no id. */
const keyOf = ({ createTime, doctorName, text }: TeamMemberLogListItemModel) => (createTime ? `${createTime}${doctorName}${text}` : undefined);

/** What has happened in the doctor's team. */
export function TeamManageRecordPage() {
  // A key joins time, name and text: time 1700000000000, name "A" and text "joined" give
  // "1700000000000Ajoined". Without a time, or with 0, the key is undefined.
  const entries = useRecordList(() => new RecordList((page) => new SchoolManagerRepository().teamLog(page), keyOf));
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '操作记录' })}
      <PagedListView
        list={entries}
        placeholder={<PageCommonEmptyNew picture="images/common_empty_icon.png" text="暂无成员操作记录" />}
      >
        {(entry) => <Entry key={keyOf(entry)} entry={entry} />}
      </PagedListView>
    </div>
  );
}

/**
 * The defaults keep the word "undefined" out of the sentence when name or text is missing.
 */
const Entry = ({ entry: { createTime = 0, doctorName = '', text = '' } }: { entry: TeamMemberLogListItemModel }) => (
  <article className="detail-card team-log">
    <strong>{`${doctorName}${text}`}</strong>
    <time>{TimeUtil.getNowTimeFormat1IgnoreSS(createTime)}</time>
  </article>
);
