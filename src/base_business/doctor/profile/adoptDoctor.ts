import type { DoctorBasicInfoRes } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';

/** Puts what the hospital says about the signed-in doctor into his record. Absent values too: what it has taken away is gone. */
export function adoptDoctor(info: DoctorBasicInfoRes): void {
  if (!ConfigGlobal.currentUser) return;
  Object.assign(ConfigGlobal.currentUser, {
    doctorName: info.doctorName,
    deptName: info.departmentName,
    technicalName: info.technicalLevelName,
    hospitalName: info.hospitalName,
    avatar: info.avatar,
    approvalStatus: info.approvalStatus,
    auditReason: info.auditReason,
  });
}
