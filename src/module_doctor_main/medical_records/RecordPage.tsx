import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { IllnessHistoryRepository } from '@/api_repository';
import { IllnessDocumentBodyModel, type IllnessHistoryModel } from '@/api_repository/models';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { ask, networkText } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit';

interface Props {
  title: string;
  /** 0: a new record, which starts from the server's empty one. */
  caseHistoryId: number;
  /** The whole page, once the record is there. */
  children: (record: IllnessDocumentBodyModel) => ReactNode;
}

/** Nothing can be read, changed or saved before the record is there. */
export function RecordPage({ title, caseHistoryId, children }: Props) {
  const [answer, setAnswer] = useState<{ record?: IllnessDocumentBodyModel }>();
  const load = useCallback(() => void loadRecord(caseHistoryId).then((record) => setAnswer({ record })), [caseHistoryId]);
  useEffect(load, [load]);
  if (answer?.record) return children(answer.record);
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      {answer && <PageCommonRetry onRetry={load} />}
    </div>
  );
}

async function loadRecord(id: number): Promise<IllnessDocumentBodyModel | undefined> {
  const repository = new IllnessHistoryRepository();
  const call = (): Promise<IllnessHistoryModel> => (id ? repository.getIllnessHistory(id) : repository.getCaseHistoryDetailEmpty());
  const answer = await ask(call, { loading: true });
  if (!answer) return undefined;
  if (answer.data || !id) return answer.data ?? new IllnessDocumentBodyModel({});
  // An empty form in place of a stored record would overwrite it.
  overlay.showToast(networkText);
  return undefined;
}
