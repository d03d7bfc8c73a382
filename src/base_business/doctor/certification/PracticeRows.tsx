/*
 * Lays out the rows about a doctor's work and connects them to his form. Hospital and department
 * are chosen on a search page, title and education in a sheet at the bottom, and the two longer
 * texts are typed straight into the form's controllers. The rows redraw as the form's choices
 * change.
 */
import { observer } from 'mobx-react-lite';
import { CommonListItem } from '@/ui_kit';
import { doctorChoices } from './doctorChoices';
import type { DoctorForm } from './DoctorForm';

interface Props {
  form: DoctorForm;
  /**
   * Locks all six rows together, the optional ones included.
   */
  enabled?: boolean;
  /** What the doctor is good at, his education and his introduction may be left out. */
  hasOptional?: boolean;
}

/** Where a doctor works and what he does there: rows of every form about him. */
export const PracticeRows = observer(function PracticeRows({ form, enabled = true, hasOptional = false }: Props) {
  const { choices } = form;
  // Shared by the three rows that may be left out: they lose the red dot then, but stay visible
  // and can still be filled in.
  const optional = { enabled, redDotWidth: 12, showRedDot: !hasOptional };

  const searchHospital = async () => {
    const hospital = await doctorChoices.hospital();
    // Coming back without a choice leaves the former hospital. Name and id are set in one step, so
    // no redraw sees one without the other.
    if (hospital) form.choose({ hospitalName: hospital.name ?? '', hospitalId: hospital.id ?? '' });
  };
  const searchDepartment = async () => {
    // The id is "" when the hospital's name came from a profile or a draft, because only a choice
    // on this page sets it.
    const department = await doctorChoices.department(choices.hospitalId);
    if (department) form.choose({ departmentName: department.name ?? '', departmentCode: department.id ?? '' });
  };
  const pickTitle = () => doctorChoices.title(choices.technicalLevelName, (technicalLevelName) => form.choose({ technicalLevelName }));
  const pickEducation = () => doctorChoices.education(choices.educationName, (educationName) => form.choose({ educationName }));

  // An empty choice shows the prompt in place of a value, hence `||`: the form holds "" there,
  // which `??` would let through.
  return (
    <>
      {CommonListItem.listItemWithSelect(choices.hospitalName || '请输入您的医院', '医院', { enabled, onTap: () => void searchHospital() })}
      {CommonListItem.listItemWithSelect(choices.departmentName || '请输入您的科室', '科室', { enabled, onTap: () => void searchDepartment() })}
      {CommonListItem.listItemWithSelect(choices.technicalLevelName || '请输入您的职称', '职称', { enabled, onTap: pickTitle })}
      {CommonListItem.listItem(form.goodAt, '请输入您的擅长', '擅长', { ...optional, maxLine: 20 })}
      {CommonListItem.listItemWithSelect(choices.educationName || '请输入您的学历', '学历', { ...optional, onTap: pickEducation })}
      {CommonListItem.listItem(form.introduction, '请输入您的简介', '个人简介', { ...optional, maxLine: 20 })}
    </>
  );
});
