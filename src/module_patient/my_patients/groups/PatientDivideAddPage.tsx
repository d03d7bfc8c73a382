/*
 * Lets the doctor choose the patients of a group and sends the choice to the server. The choice
 * starts from `members` and is kept as a draft for this group.
 */
import { patientApi } from '@/api_repository';
import { PatientIDsModel, type PatientEntity, type PatientGroupModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { ask } from '@/core/ask';
import { ToastUtil } from '@/ui_kit';
import { PatientChoice } from '../pickers/PatientChoice';
import { PatientSelection } from '../pickers/PatientSelection';

interface Props {
  group: PatientGroupModel;
  members: PatientEntity[];
}

/** Chooses who belongs to a group; closes with true once the server knows. */
export function PatientDivideAddPage({ group, members }: Props) {
  const { form: selection, leave, finish } = useDraft({ of: `patients of group ${group.id}`, create: () => new PatientSelection(members) });

  const save = async (patients: PatientEntity[]) => {
    // One patient lacking either id stops the whole save, and the first such is named in the
    // message; nothing is sent in part.
    const incomplete = patients.find(({ patientId, patientAccountId }) => !patientId || !patientAccountId);
    if (incomplete) {
      ToastUtil.show(`${incomplete.patientName}的信息不完整，无法加入分组`);
      return;
    }
    // The defaults of 0 only satisfy the types: the check above has already turned away missing
    // and zero ids.
    const ids = patients.map(({ patientId = 0, patientAccountId = 0 }) => new PatientIDsModel({ patientId, patientAccountId }));
    // Without an answer the page stays open with its choice, ready for another try.
    if (await ask(() => patientApi.patientGroupsAddPatients(group.id, ids), { loading: true })) finish(true);
  };
  return <PatientChoice title="添加患者" selection={selection} onBack={leave} onConfirm={(patients) => void save(patients)} />;
}
