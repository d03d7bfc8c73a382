import { ask, type Answer } from '@/core/ask';
import { nav } from '@/core/navigation';
import { CommonDialog, type TextEditingController } from '@/ui_kit';

/** Asks for a group's name, which stays in its field until the server has taken it. */
export function askGroupName(title: string, field: TextEditingController, save: (name: string) => Promise<Answer>, onSaved: () => void): void {
  const confirm = async () => {
    if (!field.text || !(await ask(() => save(field.text), { loading: true }))) return;
    field.clear();
    dialog.close();
    onSaved();
  };
  const dialog = nav.openDialog(() => CommonDialog.commonInputDialog(() => void confirm(), '请输入分组名称（2-15个字）', 15, field, title), {
    closesOnTapOutside: false,
  });
}
