/*
 * Takes the forms with which doctors apply for certification and simulates the review that
 * follows. Form values are split between two stores: some go to the doctor's account, the rest to
 * a profile that is created on first use. A review sets status 1 at once and status 2 a minute
 * later, and the account endpoint joins both stores again under the names used by the forms.
 * Hospitals, regions and other master data can be searched here, and missing hospitals can be
 * added.
 */
import express from 'express';
import { fileURLToPath } from 'node:url';
import type { Doctor } from '../data';
import { departments } from '../data/institutions';
import { blankProfile, samplePapers, type Profile } from '../data/profiles';
import { isPath } from '../data/regions';
import { type Call, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const sampleFolder = fileURLToPath(new URL('../../src/ui_kit/images/scenes/certificates', import.meta.url));
const reviewMs = 60_000;

const pictureKeys = ['practiceCertificateUrls', 'qualificationUrls', 'practicingQualificationCertificateUrls'] as const;
/**
 * Besides the account keys, only these are copied from a form into storage; other submitted values
 * are ignored.
 */
const profileKeys = ['sex', 'idCard', 'educationName', 'goodAt', 'introduction', 'idpUrl', 'idnUrl', ...pictureKeys] as const;

/** What a doctor is called in the account, by its key in the forms. */
const accountKeys = {
  doctorName: 'doctorName',
  avatar: 'avatar',
  hospitalName: 'hospitalName',
  departmentName: 'deptName',
  technicalLevelName: 'technicalName',
  occupationType: 'occupationType',
} as const;

export function certification({ api, app, data, log }: Hospital): void {
  app.use(samplePapers, express.static(sampleFolder));

  const profileOf = (doctor: Doctor): Profile => {
    const profile = data.profiles.get(doctor.id) ?? blankProfile();
    // A blank profile is stored right away, so that changes to the returned object last beyond
    // this request.
    data.profiles.set(doctor.id, profile);
    return profile;
  };

  // The check for a taken idCard comes before the first assignment, so a refusal changes nothing.
  // Only keys present in the form are copied, so a form without goodAt keeps the earlier text.
  // Account values change their name on the way: departmentName is stored as deptName.
  const takeForm = ({ doctor, values }: Call) => {
    const isTaken = data.doctors.some(
      (other) => other.mobile !== doctor.mobile && values.idCard && data.profiles.get(other.id)?.idCard === values.idCard,
    );
    if (isTaken) throw new Refusal(1101, '该身份证号已被其他医生使用，请核对后重试');
    const profile = profileOf(doctor);
    for (const key of profileKeys) if (key in values) Object.assign(profile, { [key]: values[key] });
    for (const [key, name] of Object.entries(accountKeys)) if (key in values) Object.assign(doctor, { [name]: values[key] });
    return profile;
  };

  const startReview = (doctor: Doctor) => {
    Object.assign(doctor, { approvalStatus: 1, auditReason: '' });
    // The timer changes the doctor object it was given, and unref keeps a pending review from
    // holding the process open.
    setTimeout(() => {
      doctor.approvalStatus = 2;
      log(`${doctor.doctorName} is certified`);
    }, reviewMs).unref();
  };

  api.get('getDoctorAccountInfo', {}, ({ doctor }) => ({
    id: doctor.doctorId,
    doctorPhone: doctor.mobile,
    approvalStatus: doctor.approvalStatus,
    auditReason: doctor.auditReason,
    ...Object.fromEntries(Object.entries(accountKeys).map(([key, name]) => [key, doctor[name]])),
    ...profileOf(doctor),
  }));

  api.post(
    'createDoctor',
    { keys: ['businessType', 'doctorName', 'sex', 'avatar', 'hospitalName', 'departmentName', 'technicalLevelName'] },
    (call) => {
      const { doctor, values } = call;
      // Tested before the form is taken, so a form sent during a review leaves the stored data
      // alone.
      if (doctor.approvalStatus === 1) throw new Refusal(1102, '您的认证信息正在审核中，请耐心等待');
      takeForm(call);
      doctor.businessType = String(values.businessType);
      startReview(doctor);
    },
  );

  api.post('updateDoctor', { keys: ['avatar', 'hospitalName', 'departmentName', 'technicalLevelName'] }, (call) => {
    const profile = takeForm(call);
    // A promotion marks only its own status and leaves the doctor's approval as it is, while
    // RESUBMIT starts the whole review again. With another type, or none, the form is just stored.
    if (call.values.type === 'PROMOTION') profile.promotionAuditStatus = 1;
    if (call.values.type === 'RESUBMIT') startReview(call.doctor);
  });

  api.post('needSupplement', {}, ({ doctor }) => {
    const profile = profileOf(doctor);
    // True only for a doctor with status 2 who lacks at least one of the three pictures.
    return doctor.approvalStatus === 2 && pictureKeys.some((key) => !profile[key]);
  });

  api.post('supplement', { keys: [...pictureKeys] }, ({ doctor, values }) => {
    for (const key of pictureKeys) profileOf(doctor)[key] = String(values[key]);
  });

  api.get('masterData/queryMdSearching', { keys: ['type'] }, ({ query }) => {
    const value = typeof query.value === 'string' ? query.value : '';
    const matching = <T extends { name: string }>(entries: T[]) => entries.filter(({ name }) => name.includes(value.trim()));
    // The entries are functions, so only the requested search runs. Type 3 lists the regions
    // directly below the given parent, while the others search names for the trimmed value. A type
    // without an entry gives undefined and is refused.
    const found = {
      1: () => matching(data.institutions),
      2: () => matching(departments),
      3: () => data.regions.filter(({ parent }) => parent === value),
      4: () => matching(data.diagnoses),
    }[Number(query.type)];
    if (!found) throw new Refusal(400, '没有这类数据');
    return found().map(({ id, name }) => ({ id, name }));
  });

  api.post('masterData/masterDataReport', { keys: ['province', 'city', 'district', 'hciName'] }, ({ values }) => {
    const { province, city, district } = values;
    if (!isPath(data.regions, province, city, district)) throw new Refusal(1103, '医院地址有误，请重新选择');
    const name = String(values.hciName).trim();
    if (data.institutions.some((other) => other.name === name)) throw new Refusal(1104, '该医院已存在，请直接搜索');
    // The id follows from the count: with 25 institutions stored, the next is 10026. Removing one
    // could therefore let a later id repeat. It is stored as a string but returned as a number.
    const id = 10001 + data.institutions.length;
    data.institutions.push({ id: String(id), name, district: String(district) });
    return id;
  });
}
