import { nav } from '@/core/navigation';
import { CommonDialog, type TextEditingController } from '@/ui_kit';

/** Asks for a group's name, which stays in its field until the server has taken it; true once it has. */
export async function askGroupName(title: string, field: TextEditingController, save: (name: string) => Promise<boolean>): Promise<boolean> {
  const confirm = async () => {
    if (!field.text || !(await save(field.text))) return;
    field.clear();
    dialog.close(true);
  };
  const dialog = nav.openDialog<boolean>(() => CommonDialog.commonInputDialog(() => void confirm(), '请输入分组名称（2-15个字）', 15, field, title), {
    closesOnTapOutside: false,
  });
  return (await dialog.result) ?? false;
}
