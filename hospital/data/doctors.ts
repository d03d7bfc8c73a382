/** An account of a doctor at one tenant, as the API names its fields; `password` and `token` stay with the hospital. */
export interface Doctor {
  id: number;
  doctorId: number;
  mobile: string;
  password: string;
  token: string;
  doctorName: string;
  hospitalName: string;
  deptName: string;
  technicalName: string;
  avatar: string;
  /** -1 or 0 not certified, 1 under review, 2 approved, 3 rejected. */
  approvalStatus: number;
  auditReason: string;
  /** "ZXZL" online treatment, "WLZS" consulting room. */
  businessType: string;
  /** Prescription kinds: 1 herbal, 2 western, 3 injection, 4 patent medicine. */
  occupationType: string;
  practiceType: number;
  tenantId: number;
  tenantName: string;
  /** 2 signed. */
  agreementStatus: number;
  agreementPdf: string;
  isPwd: number;
  showPromotionBtn: boolean;
}

const common = {
  password: 'Doctor123',
  token: '',
  hospitalName: '杭州仁和医院',
  deptName: '心血管内科',
  technicalName: '主治医师',
  avatar: '',
  approvalStatus: 2,
  auditReason: '',
  businessType: 'ZXZL',
  occupationType: '1,2,3,4',
  practiceType: 2,
  tenantId: 1,
  tenantName: '仁和互联网医院',
  agreementStatus: 2,
  agreementPdf: '',
  isPwd: 0,
  showPromotionBtn: false,
};

/** One doctor in each state of certification. */
export function createDoctors(): Doctor[] {
  return [
    { ...common, id: 1001, doctorId: 501, mobile: '13800000001', doctorName: '林若溪', avatar: '/portraits/lin-ruoxi.svg' },
    {
      ...common,
      id: 1002,
      doctorId: 502,
      mobile: '13800000002',
      doctorName: '',
      approvalStatus: -1,
      hospitalName: '',
      deptName: '',
      technicalName: '',
      agreementStatus: 1,
    },
    {
      ...common,
      id: 1003,
      doctorId: 503,
      mobile: '13800000003',
      doctorName: '周明远',
      approvalStatus: 3,
      auditReason: '执业证书照片不清晰，请重新上传',
    },
    { ...common, id: 1004, doctorId: 504, mobile: '13800000004', doctorName: '沈嘉禾', approvalStatus: 1 },
    // Works for two tenants.
    { ...common, id: 1005, doctorId: 505, mobile: '13800000005', doctorName: '顾念慈' },
    { ...common, id: 1006, doctorId: 505, mobile: '13800000005', doctorName: '顾念慈', tenantId: 2, tenantName: '康宁互联网医院' },
    // Has never set a password.
    { ...common, id: 1007, doctorId: 507, mobile: '13800000006', doctorName: '许知行', password: '', isPwd: 1 },
  ];
}
