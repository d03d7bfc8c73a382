/*
 * Provides the button that sends an article to patients. It opens the patient picker, and the
 * selection goes out through `sendOnce`.
 */
import { articleApi } from '@/api_repository';
import { PatientIDsModel, type PatientEntity } from '@/api_repository/models';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { nav } from '@/core/navigation';
import { ArticleAction } from './ArticleCard';

/** Lets the doctor choose patients, who get the article. The choice stays open until it was sent. */
function sendToPatients(articleId: number): void {
  const picker = nav.openNamed('/patientListWithMultiSelectPage', {
    afterSelectEntity: async (patients: PatientEntity[]) => {
      const chosen = patients.map(({ patientId = 0, patientAccountId = 0 }) => new PatientIDsModel({ patientId, patientAccountId }));
      // Sorting makes the same patients give the same content, in whatever order they were tapped.
      const ids = chosen.map(({ patientId }) => patientId).sort();
      const sent = await sendOnce({
        name: `article ${articleId} to patients`,
        content: ids,
        // A former sending counts as a different one only if it shares no patient with this one:
        // [3, 5] and [5, 8] overlap in 5, [3] and [8] don't.
        isOther: (former) => !former.some((id) => ids.includes(id)),
        send: () => articleApi.sendEduMsg(articleId, chosen),
        outlivesSignOut: true,
      });
      if (sent) picker.close();
    },
  });
}

export const SendAction = ({ articleId }: { articleId: number }) => (
  <ArticleAction picture="share" text="发送给患者" onTap={() => sendToPatients(articleId)} />
);
