/*
 * Checks `DoctorHelper` and the addresses of `HtmlProtocolHelper` against made-up users, home data
 * and processing types. The functions read the signed-in doctor and the home data from
 * `ConfigGlobal`, so the tests set these fields first and they are cleared after each test.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { HomeBody, ProcessTypeModel, UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { DoctorHelper } from './DoctorHelper';
import { PrescriptionType } from './enumerations';
import { HtmlProtocolHelper } from './web/addresses/HtmlProtocolHelper';

beforeAll(async () => {
  // Stands before `init`, so that whatever `init` reads of `window.localStorage` is this empty
  // object.
  vi.stubGlobal('window', { localStorage: {} });
  await NvrSharePreference.init();
});
// `ConfigGlobal` is shared by all tests here; without this a user or menu would leak into the next
// one.
afterEach(() => {
  ConfigGlobal.currentUser = undefined;
  ConfigGlobal.homeInfo = undefined;
});

const { western_medicine, western_chinese_medicine, chinese_medicine, injection_medicine } = PrescriptionType;

// The order of the codes does not matter: "3,1" gives the same sequence as the full list does. In
// "2,2, 4,01" the repeated 2 counts once, and " 4" with its space and "01" add nothing, since
// neither is exactly a code.
test.each([
  ['1,2,3,4', [western_medicine, western_chinese_medicine, chinese_medicine, injection_medicine]],
  ['3,1', [chinese_medicine, injection_medicine]],
  ['2,2, 4,01', [western_medicine]],
  ['', []],
])('a doctor with the occupation types "%s" prescribes in the order of the tabs', (occupationType, kinds) => {
  ConfigGlobal.currentUser = new UserBaseModel({ occupationType });
  expect(DoctorHelper.getPrescriptionType()).toEqual(kinds);
});

// An unknown part stands one past the end: with two types of two children each, "01_09" gives 0
// and 2, and "09_01" gives 2 and 0. A code without an underscore, or none at all, gives 0 and 0.
test.each([
  ['02_01', 1, 0],
  ['01_02', 0, 1],
  ['01_09', 0, 2],
  ['09_01', 2, 0],
  ['0102', 0, 0],
  [undefined, 0, 0],
])('the processing code %s stands at %i, %i', (code, first, second) => {
  const type = (prefix: string) => ({ code: prefix, children: [{ code: `${prefix}_01` }, { code: `${prefix}_02` }] });
  const model = ProcessTypeModel.fromJson({ code: 0, msg: '', data: [type('01'), type('02')] });
  expect(DoctorHelper.getMedicineProcessTypeModelFirst(code, model)).toBe(first);
  expect(DoctorHelper.getMedicineProcessTypeModelSecond(code, model)).toBe(second);
});

test('the home grid takes its entries from the last home data and its counts from the given one', () => {
  const home = (fields: object) =>
    HomeBody.fromJson({
      doctorBasicInfoRes: {},
      myPatientInfo: { patientSum: 0, activeToday: 0, inquiryPatientSum: 0 },
      ...fields,
    });
  // Builds one JGG section. The home data below has two of them with another section between, and
  // the entries of both are expected in one row.
  const grid = (...codes: string[]) => ({ code: 'JGG', list: codes.map((code) => ({ code, menuName: code })) });
  ConfigGlobal.homeInfo = home({
    menus: [{ code: 'SY', list: [grid('SFGL', 'XXXX'), { code: 'WDHZ1', list: [] }, grid('JCFW')] }, { code: 'XSZX' }],
  });
  // The given home data has counts but no menus, so the entries can only come from
  // `ConfigGlobal.homeInfo`. The unknown XXXX keeps its place with an empty route, and a code
  // without a count gets 0.
  const entries = DoctorHelper.buildMainConfigForJGG(home({ redCount: { JCFW: 5 } }));
  expect(entries.map(({ menuName, routeName, redCount }) => [menuName, routeName, redCount])).toEqual([
    ['SFGL', '/page_visit_home', 0],
    ['XXXX', '', 0],
    ['JCFW', '/pageExamineServiceList', 5],
  ]);
  // XSZX counts though it has no list at all, whereas WDHZ1, present with an empty list, is
  // expected not to show.
  expect(DoctorHelper.getIsShowSchoolTab()).toBe(true);
  expect(DoctorHelper.getIsShowHomeMyPatients('SY', 'WDHZ1')).toBe(false);
});

// The title holds characters that would split or end a query if left unescaped. Parsing the
// address again must give back the same title and no further parameters.
test('the title of an article stays one value of its address', () => {
  ConfigGlobal.currentUser = new UserBaseModel({ token: 'T', id: 5 });
  const address = HtmlProtocolHelper.getHealthSchoolArticleDetail(9, '血压 & 血糖=? #1+1 50%');
  expect(Object.fromEntries(new URL(address, 'http://host').searchParams)).toEqual({
    token: 'T',
    name: '血压 & 血糖=? #1+1 50%',
    accountType: '1',
    accountId: '5',
    id: '9',
  });
  // Looks at the raw text, because parsing would read both "+" and "%20" as a space; here it has
  // to be "%20".
  expect(HtmlProtocolHelper.getHealthSchoolVideoList(9, '高 压')).toContain('&name=%E9%AB%98%20%E5%8E%8B&');
});
