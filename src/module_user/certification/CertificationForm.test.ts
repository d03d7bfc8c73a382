/*
 * Pins down the rules of CertificationForm: which complaint comes first, which id numbers are
 * refused, how the sex follows from the number and how the ticked prescriptions are joined. The
 * tests of complaints start from a form that passes and then spoil it, so that the complaint can
 * be traced to the spoiled value.
 */
import { describe, expect, it } from 'vitest';
import { OccupationType } from '@/base_business/doctor/certification/occupationTypes';
import { CertificationForm } from './CertificationForm';

/**
 * The 17th digit, a 2, is even, which marks a woman; the form gives her sex as 2.
 */
const woman = '330106198503124528';

/**
 * Sets neither the sex nor the prescriptions: the first follows from the id number, and the second
 * are ticked from the start.
 */
function filledForm(idCard = woman): CertificationForm {
  const form = new CertificationForm();
  form.doctorName.setText('白芷若');
  form.idCard.setText(idCard);
  form.goodAt.setText('高血压');
  form.introduction.setText('从医十年');
  form.choose({
    hospitalName: '杭州仁和医院',
    technicalLevelName: '主治医师',
    educationName: '本科',
    avatar: '/a.jpg',
    idpUrl: '/p.jpg',
    idnUrl: '/n.jpg',
  });
  return form;
}

describe('what keeps the form back', () => {
  it('is nothing when only the department and the certificates are missing', () => {
    expect(filledForm().complaint).toBe('');
  });

  it('is a missing value before a wrong number, and a wrong number before a wrong sex', () => {
    // With 17 digits the number is one short, so after the next line two things are wrong at once
    // and the order of the complaints shows.
    const form = filledForm('33010619850312452');
    form.introduction.setText('');
    expect(form.complaint).toBe('请填写所有信息');
    form.introduction.setText('从医十年');
    expect(form.complaint).toBe('请输入正确的身份证号');
    form.idCard.setText(woman);
    // Sets the sex directly, since chooseSex would keep the one from the number and no
    // contradiction could arise.
    form.choose({ sex: 1 });
    expect(form.complaint).toBe('身份证和性别不符');
  });

  it('is a form without any kind of prescription', () => {
    const form = filledForm();
    // With every kind unticked, occupationType counts as a value that is missing.
    for (const type of Object.values(OccupationType)) form.tick(type, false);
    expect(form.complaint).toBe('请填写所有信息');
  });

  // Each of these has the full 18 characters, so the length alone can't be what refuses them.
  it.each([
    ['the 50th day', '330106198503504528'],
    ['the day |5', '330106198503|54528'],
    ['the 13th month', '330106198513124528'],
    ['a letter at the end', '33010619850312452A'],
  ])('is a number with %s', (_, idCard) => {
    expect(filledForm(idCard).complaint).toBe('请输入正确的身份证号');
  });
});

// A new form starts with sex 1, the number turns it into 2, and the tap on 1 afterwards changes
// nothing.
it('takes the sex from the number, whatever is tapped', () => {
  const form = new CertificationForm();
  expect(form.choices.sex).toBe(1);
  form.idCard.setText(woman);
  expect(form.choices.sex).toBe(2);
  form.chooseSex(1);
  expect(form.choices.sex).toBe(2);
});

// Injection stays unticked and is left out, while the herbal kind, ticked again, is back in the
// ascending row.
it('keeps the ticked kinds of prescription in their order', () => {
  const form = new CertificationForm();
  form.tick(OccupationType.chineseHerbal, false);
  form.tick(OccupationType.injection, false);
  form.tick(OccupationType.chineseHerbal, true);
  expect(form.content.occupationType).toBe('1,2,4');
});
