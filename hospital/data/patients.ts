/*
 * Makes up the hospital's patients in memory and looks them up by doctor, id or name. The
 * constructor fills the list, and everybody enters it through the private `admit`, which works out
 * whatever the caller leaves open. The named patients go in first, then the strangers of two
 * doctors, and that order settles the ids. Lookups hand out the stored objects themselves, so a
 * change to one patient shows everywhere.
 */
import dayjs from 'dayjs';
import { createChance } from './chance';

export interface Patient {
  patientId: number;
  patientAccountId: number;
  /** The account of the doctor whose patient he is; none once the doctor has let him go. */
  doctorAccountId: number | null;
  patientName: string;
  /** 1 male, 2 female. */
  sex: number;
  /** As in "1985-03-12". */
  birthDate: string;
  idCardNum: string;
  phone: string;
  avatar: string;
  address: string;
  diseaseHistory: string;
  /** When he came to the doctor. */
  cameAt: number;
  /** The doctor hasn't opened his patients since. */
  isNew: boolean;
}

const day = 24 * 60 * 60 * 1000;
const firstDoctor = 1001;
const secondDoctor = 1005;

export const patientPortraits = '/patient-portraits/';

/** Those who have an order or a talk of their own. */
const known: [name: string, sex: number, age: number, diseaseHistory: string][] = [
  ['王建国', 1, 58, '高血压'],
  ['李秀英', 2, 46, ''],
  ['陈思远', 1, 35, ''],
  ['赵文静', 2, 29, '二尖瓣脱垂'],
  ['孙志强', 1, 63, '冠心病，支架术后'],
  ['周雨桐', 2, 33, '高血压'],
  ['吴桂芳', 2, 71, '高血压、慢性心力衰竭'],
  ['郑海燕', 2, 52, '室性早搏'],
  ['何俊杰', 1, 41, ''],
  ['欧阳婉清', 2, 38, '妊娠期高血压'],
  ['罗成', 1, 66, '慢性心力衰竭'],
  ['高敏', 2, 27, ''],
  ['谢文博', 1, 49, '腰椎间盘突出'],
  ['唐心怡', 2, 31, ''],
  ['邓国华', 1, 60, '高血压'],
  ['彭丽', 2, 44, '高脂血症'],
];

/**
 * Spreading the string gives one surname per character; the second list keeps surnames of two
 * characters whole.
 */
const surnames = [
  ...'王李张刘陈杨黄赵吴周徐孙马朱胡郭何林高罗郑梁谢宋唐许韩冯邓曹彭曾肖田董袁潘于蒋蔡余杜叶程苏魏吕丁任沈姚卢姜崔钟谭陆汪范金石廖贾夏韦付方白邹孟熊秦邱江尹薛闫段雷侯龙史陶黎贺顾毛郝龚邵万钱严覃武戴莫孔向汤',
  ...['欧阳', '上官', '诸葛', '单', '尉迟'],
];
const givenNames = {
  1: ['建志国明俊文子浩宇天德永家振少', '强华伟军平杰涛辉斌峰凯鹏东林轩'],
  2: ['秀桂雅晓美雨思玉海淑佳梦丽春若', '英芳兰敏静燕婷娟萍琴颖雪怡琳云'],
} as const;

/**
 * The groups in patientGroups.ts search these words: 高血压、2型糖尿病 puts a patient into both 高血压随访 and
 * 糖尿病管理.
 */
const histories = ['高血压', '2型糖尿病', '高脂血症', '冠心病', '高血压、2型糖尿病', '心房颤动', '慢性胃炎', '哮喘', '甲状腺功能减退', '青霉素过敏史', '', '', ''];
const streets: [code: string, name: string][] = [
  ['330102', '杭州市上城区解放路'],
  ['330105', '杭州市拱墅区莫干山路'],
  ['330106', '杭州市西湖区文三路'],
  ['330108', '杭州市滨江区江南大道'],
  ['330109', '杭州市萧山区市心中路'],
  ['330203', '宁波市海曙区中山西路'],
  ['330602', '绍兴市越城区胜利东路'],
];

/** A resident identity number with its check digit. */
function idCardNumber(region: string, birthDate: string, order: number): string {
  // Six digits of region, eight of birth date and three of order make 17, so `order` must not
  // exceed 999.
  const digits = `${region}${birthDate.replaceAll('-', '')}${String(order).padStart(3, '0')}`;
  // The weights run 7, 9, 10, 5 and so on down to 2, as 2 ** 17 % 11 is 7 and the last digit gets
  // 2 ** 1.
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (2 ** (17 - index) % 11), 0);
  // A remainder of 0 gives 1, of 1 gives 0, of 2 gives X; the eleven characters cover every
  // remainder.
  return digits + '10X98765432'[sum % 11];
}

export const ageOf = ({ birthDate }: Patient): number => dayjs().diff(birthDate, 'year');

/** Everybody who was ever treated here, the patients of all doctors. */
export class Patients {
  readonly all: Patient[] = [];
  readonly #chance = createChance(7);
  readonly #names = new Set<string>();

  constructor() {
    // These must come before the strangers: they get the ids from 40001 to 40016, and their names
    // are taken before `newName` invents any, so `named` can't meet a stranger.
    for (const [patientName, sex, age, diseaseHistory] of known) this.admit({ patientName, sex, diseaseHistory }, age);
    this.add(310);
    this.add(48, secondDoctor);
    const isFirst = ({ doctorAccountId }: Patient) => doctorAccountId === firstDoctor;
    // The second doctor's patients stand at the end of the list, hence the filter before the
    // slice. The three came 20, 40 and 60 minutes ago.
    this.all
      .filter(isFirst)
      .slice(-3)
      .forEach((patient, index) => Object.assign(patient, { isNew: true, cameAt: Date.now() - (index + 1) * 20 * 60_000 }));
  }

  /** Lets so many strangers come to a doctor. */
  add(count: number, doctorAccountId = firstDoctor): void {
    for (let index = 0; index < count; index++) this.admit({ doctorAccountId });
  }

  of(doctorAccountId: number): Patient[] {
    return this.all.filter((patient) => patient.doctorAccountId === doctorAccountId);
  }

  /**
   * Accepts an id as text too; what isn't a number becomes NaN and finds nobody.
   */
  find(patientId: unknown): Patient | undefined {
    return this.all.find((patient) => patient.patientId === Number(patientId));
  }

  /** One of those whom the hospital's own stories name. */
  named(name: string): Patient {
    const patient = this.all.find(({ patientName }) => patientName === name);
    if (!patient) throw new Error(`no patient is called ${name}`);
    return patient;
  }

  private admit(given: Partial<Patient>, age = this.#chance.between(22, 84)): void {
    const { between, pick } = this.#chance;
    const number = this.all.length + 1;
    const sex = given.sex ?? between(1, 2);
    const patientName = given.patientName ?? this.newName(sex as 1 | 2);
    this.#names.add(patientName);
    // Up to 360 days on top of the full years stay short of another birthday, so `ageOf` gives
    // back the very `age` that was asked for.
    const birthDate = dayjs().subtract(age, 'year').subtract(between(1, 360), 'day').format('YYYY-MM-DD');
    const [region, street] = pick(streets);
    // Counted from the length of the list, so ids stay unique only while nobody is removed from
    // it.
    const patientId = 40_000 + number;
    // `given` is spread last and wins over the defaults, even with a key whose value is undefined.
    // The identity number takes an odd order for men and an even one for women, at most 998.
    this.all.push({
      patientId,
      patientAccountId: 60_000 + number,
      doctorAccountId: firstDoctor,
      patientName,
      sex,
      birthDate,
      idCardNum: idCardNumber(region, birthDate, between(1, 499) * 2 - (sex === 1 ? 1 : 0)),
      phone: `139${String(10_000_000 + number * 7919).slice(-8)}`,
      avatar: `${patientPortraits}${patientId}.svg`,
      address: `${street}${between(1, 480)}号`,
      diseaseHistory: pick(histories),
      cameAt: Date.now() - between(10, 700) * day,
      isNew: false,
      ...given,
    });
  }

  private newName(sex: 1 | 2): string {
    const { between, pick } = this.#chance;
    const [first, last] = givenNames[sex];
    for (;;) {
      // The middle character is sometimes left out, which gives a given name of one character. The
      // loop ends only on an unused name, so there must be far more combinations than patients.
      const name = pick(surnames) + (between(1, 5) > 1 ? pick(first) : '') + pick(last);
      if (!this.#names.has(name)) return name;
    }
  }
}
