/*
 * Lists the questionnaires open to the doctor, with a search, and lets him fill one in. A tap
 * first asks the server whether another submission is allowed, and the form opens after a positive
 * answer. The list is loaded again when something was handed in, so that the count of submissions
 * on the card is current.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MarkingQuestionListBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { showPermissionDenied } from '@/base_business/phone/permissions/showPermissionDenied';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { SearchedList } from '@/core/list';
import { SearchFieldWidget, ToastUtil } from '@/ui_kit';
import { openTask } from '../openTask';
import { QuestionnaireCard } from './QuestionnaireCard';

/**
 * Shared by the list's loader and the check before a form opens.
 */
const repository = new PrescriptionManagerRepository();

export function MarketingListPage() {
  const questionnaires = useRecordList(
    () => new SearchedList<MarkingQuestionListBodyItemModel>((page, name = '') => repository.questionnaireList(page, name)),
  );

  const fillIn = async ({ id = '', formUrl = '' }: MarkingQuestionListBodyItemModel) => {
    const answer = await ask(() => repository.questionnaireCheckSubmit(id), { loading: true });
    // No answer at all ends the attempt without the message about the limit, which would be wrong
    // for a request that failed.
    if (!answer) return;
    // Here the server did answer, and falsy data means that the limit of submissions is reached.
    if (!answer.data) {
      ToastUtil.show('超出问卷上限');
      return;
    }
    // Asked for after the check, so a doctor who may not submit again isn't bothered with it; the
    // form doesn't wait for the reply.
    void PermissionUtil.requestPermissionAll(showPermissionDenied);
    // The token is joined with "&", so formUrl must already have a query: "form?id=7" becomes
    // "form?id=7&token=…".
    const result = await openTask('调研问卷', `${formUrl}&token=${ConfigGlobal.currentUser?.token ?? ''}`);
    if (result === 1) void questionnaires.refresh();
  };

  return (
    <>
      <SearchFieldWidget hint="搜索问卷" isWhiteStyle onChanged={questionnaires.search} />
      <PagedListView list={questionnaires}>
        {(questionnaire) => {
          const { id, activeName, personCommitLimit = '', alreadyCommitCount = '', description, createTime, status } = questionnaire;
          return (
            <QuestionnaireCard
              key={id}
              title={activeName}
              counts={`限答次数：${personCommitLimit}次   已提交：${alreadyCommitCount}份`}
              description={description}
              time={createTime}
              status={status}
              onTap={() => void fillIn(questionnaire)}
            />
          );
        }}
      </PagedListView>
    </>
  );
}
