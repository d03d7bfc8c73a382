import type { Doctor } from './doctors';

/** What a doctor has handed in for certification, beside what his account shows. */
export interface Profile {
  sex: number;
  idCard: string;
  educationName: string;
  goodAt: string;
  introduction: string;
  idpUrl: string;
  idnUrl: string;
  /** This and the next two: picture addresses joined by ",". */
  practiceCertificateUrls: string;
  qualificationUrls: string;
  practicingQualificationCertificateUrls: string;
  /** 1 under review, 2 approved, others refused; none without an upgrade request. */
  promotionAuditStatus: number | null;
}

/** Where the hospital shows the sample papers that its known doctors have on file. */
export const samplePapers = '/sample-papers/';

const known = (index: number): Profile => ({
  sex: 2,
  idCard: `33010619850312${index + 1}528`,
  educationName: '硕士研究生',
  goodAt: '高血压、冠心病及心律失常的诊治与长期管理',
  introduction: '从事心血管内科临床工作十余年，注重慢病患者的用药指导与生活方式干预。',
  idpUrl: `${samplePapers}doctor_demo_id_card_front.svg`,
  idnUrl: `${samplePapers}doctor_demo_id_card_back.svg`,
  practiceCertificateUrls: `${samplePapers}doctor_demo_practice_certificate.svg`,
  qualificationUrls: `${samplePapers}doctor_demo_qualification.svg`,
  practicingQualificationCertificateUrls: `${samplePapers}doctor_demo_practicing_qualification_certificate.svg`,
  promotionAuditStatus: null,
});

export const blankProfile = (): Profile => ({
  sex: 1,
  idCard: '',
  educationName: '',
  goodAt: '',
  introduction: '',
  idpUrl: '',
  idnUrl: '',
  practiceCertificateUrls: '',
  qualificationUrls: '',
  practicingQualificationCertificateUrls: '',
  promotionAuditStatus: null,
});

/** By account id. */
export const createProfiles = (doctors: Doctor[]): Map<number, Profile> =>
  new Map(doctors.map((doctor, index) => [doctor.id, doctor.approvalStatus > 0 ? known(index) : blankProfile()]));
