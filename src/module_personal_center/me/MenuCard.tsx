/*
 * Draws one group of menu entries from the configuration DoctorHelper supplies. A tap goes through
 * the approval check and then to openEntry with the entry's code.
 */
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { ToastUtil, WidgetImage } from '@/ui_kit';
import { Approval } from './approval';
import { openEntry } from './openEntry';

interface Props {
  title: string;
  /** Of the personal centre's menus, as the hospital configures them. */
  subgroup: string;
  approval: Approval;
}

export function MenuCard({ title, subgroup, approval }: Props) {
  const entries = DoctorHelper.getMainConfigForMePageService('GRZX', subgroup);
  // A group without entries leaves no card, not even its title.
  if (entries.length === 0) return null;
  // Entries stay visible to a doctor who isn't approved, but a tap only shows a message. For
  // Approval.missing that is the enum's own text; waiting and rejected share the other one.
  const open = (code: string | undefined) => {
    if (approval === Approval.approved) openEntry(code);
    else ToastUtil.show(approval === Approval.missing ? approval : '医生信息审核中，请耐心等待');
  };
  return (
    <section className="me-card me-menu">
      <h2>{title}</h2>
      <div>
        {entries.map(({ code, menuName, expandIcon = '' }, index) => (
          <button key={index} type="button" onClick={() => open(code)}>
            {WidgetImage.getImage(24, expandIcon, 24)}
            {menuName}
          </button>
        ))}
      </div>
    </section>
  );
}
