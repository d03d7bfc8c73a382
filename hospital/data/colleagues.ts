/*
 * Merges the approved doctors of this hospital with a fixed list of outside doctors into one
 * directory of people to invite. The directory is derived from the doctors' accounts whenever it
 * is read, and both lookups search that same result, so whoever isn't listed can't be found
 * either.
 */
import type { Doctor } from './doctors';

/** A doctor whom others can invite, as the API names the fields. */
export interface Colleague {
  doctorAccountId: number;
  doctorName: string;
  avatar: string;
  hospitalName: string;
  departmentName: string;
  technicalLevelName: string;
}

export const colleaguePortraits = '/colleague-portraits/';

const approved = 2;

/** Doctors of other hospitals, who never sign in here. */
const outside: [name: string, sex: 1 | 2, age: number, hospital: string, department: string, title: string][] = [
  ['方怀瑾', 1, 56, '浙江省心血管病医院', '心血管内科', '主任医师'],
  ['韩清漪', 2, 48, '浙江省心血管病医院', '心脏外科', '副主任医师'],
  ['杜衡之', 1, 61, '杭州市第一人民医院', '内分泌科', '主任医师'],
  ['苏慕晴', 2, 39, '杭州市第一人民医院', '神经内科', '副主任医师'],
  ['贺兰亭', 1, 44, '杭州仁和医院', '呼吸内科', '副主任医师'],
  ['叶疏影', 2, 52, '杭州仁和医院', '肾脏内科', '主任医师'],
  ['陆承安', 1, 36, '宁波市中心医院', '影像科', '主治医师'],
  ['白若兰', 2, 41, '宁波市中心医院', '妇产科', '副主任医师'],
  ['梁启明', 1, 58, '绍兴市人民医院', '消化内科', '主任医师'],
  ['欧阳静姝', 2, 45, '绍兴市人民医院', '风湿免疫科', '副主任医师'],
  ['康伯远', 1, 63, '浙江省中医院', '中医内科', '主任医师'],
  ['尹书禾', 2, 34, '浙江省中医院', '康复医学科', '主治医师'],
  ['萧北辰', 1, 47, '温州医科大学附属第一医院血管外科与介入诊疗中心', '血管外科', '主任医师'],
  ['程知意', 2, 50, '嘉兴市第二医院', '老年医学科', '主任医师'],
];

/**
 * Ids and mobiles run with the place in the list: the first is 1101 with 13900011001, the last
 * 1114 with 13900011014. Inserting a doctor in the middle renumbers those after him.
 */
export const outsiders = outside.map(([doctorName, sex, age], index) => ({
  ...{ id: 1101 + index, doctorName, sex, age },
  mobile: `139000${11001 + index}`,
}));

/** Everybody who can be invited: the certified doctors of this hospital, and those of others. */
export class Colleagues {
  /**
   * Holds on to the given array itself, so an approval granted later shows at the next read.
   */
  constructor(private readonly doctors: Doctor[]) {}

  get all(): Colleague[] {
    // Who works for two tenants is one colleague.
    const isFirstAccount = ({ doctorId }: Doctor, index: number) => this.doctors.findIndex((one) => one.doctorId === doctorId) === index;
    // Of the accounts made at the start, 1001, 1005 and 1007 remain. Accounts 1002 to 1004 aren't
    // approved, and 1006 belongs to the same doctor as 1005.
    const own = this.doctors
      .filter((doctor, index) => doctor.approvalStatus === approved && isFirstAccount(doctor, index))
      .map(({ id, doctorName, avatar, hospitalName, deptName, technicalName }) => ({
        ...{ doctorAccountId: id, doctorName, avatar, hospitalName },
        ...{ departmentName: deptName, technicalLevelName: technicalName },
      }));
    const others = outside.map(([doctorName, , , hospitalName, departmentName, technicalLevelName], index) => {
      // Both lists have the same order, so the index leads to the matching id.
      const { id } = outsiders[index]!;
      return { doctorAccountId: id, doctorName, avatar: `${colleaguePortraits}${id}.svg`, hospitalName, departmentName, technicalLevelName };
    });
    return [...own, ...others];
  }

  find(accountId: unknown): Colleague | undefined {
    // Accepts the id as text or number; what doesn't convert to a number finds nobody.
    return this.all.find(({ doctorAccountId }) => doctorAccountId === Number(accountId));
  }

  /**
   * Unlike `find`, it throws for an unknown name. Of two with the same name the first wins, and
   * the hospital's own doctors come first.
   */
  named(name: string): Colleague {
    const colleague = this.all.find(({ doctorName }) => doctorName === name);
    if (!colleague) throw new Error(`no doctor is called ${name}`);
    return colleague;
  }
}
