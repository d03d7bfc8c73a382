import { NineMenuList, type HomeBody, type MenuConfigList } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';

/** Groups that hold no sub-groups: the group itself is the entry. */
const bareGroups = ['WDHZ', 'XSZX'];
const groupsWithEntries = ['SY', 'GRZX'];

/** Each home entry's page, by the entry's code. */
const homeRoutes: Record<string, string> = {
  SFGL: '/page_visit_home',
  RWGL: '/pageTaskHome',
  WDYX: '/pageMyMedicineHome',
  FWSZ: '/page_me_service_setting_list',
  YYSQ: '/pageMedicationList',
  JCFW: '/pageExamineServiceList',
  BGJD: '/pageDetectionReportList',
  YYZD: '/page_medicine_search_for_guide',
  HJZL: '/pagePagePatientArticle',
  YXGL: '/pageMarketingList',
  ZYTX: '/pageHospitalRemindHome',
  FZTX: '/pageHospitalVisitHome',
  SQDD: '/pageApplyOrderList',
  HZGL: '/pageConsultationList',
  TDGL: '/pageTeamManagerList',
};

/** The entries that show how much waits behind them. */
const countedEntries = ['YYSQ', 'JCFW', 'BGJD', 'HZGL'] as const;

const menus = (code: string) => ConfigGlobal.homeInfo?.menus?.filter((group) => group.code === code) ?? [];
const subgroups = (group: MenuConfigList, code: string) => group.list?.filter((subgroup) => subgroup.code === code) ?? [];

/** The entries that the server offers in a sub-group. */
export function getMainConfigForMePageService(group: string, subgroup: string): MenuConfigList[] {
  if (bareGroups.includes(group)) return menus(group);
  if (!groupsWithEntries.includes(group)) return [];
  return menus(group)
    .flatMap((one) => subgroups(one, subgroup))
    .flatMap((one) => one.list ?? []);
}

/** Whether a sub-group has any entry, so that its block is worth showing. */
export function getIsShowHomeMyPatients(group: string, subgroup: string): boolean {
  return menus(group)
    .flatMap((one) => subgroups(one, subgroup))
    .some((one) => !!one.list?.length);
}

export function getIsShowSchoolTab(): boolean {
  return getMainConfigForMePageService('XSZX', '').length > 0;
}

/** The home tab's grid, with the unread counts of the given home data. */
export function buildMainConfigForJGG(home: HomeBody | undefined): NineMenuList[] {
  return getMainConfigForMePageService('SY', 'JGG').map(({ code = '', menuName, expandIcon }) => {
    const counted = countedEntries.find((entry) => entry === code);
    return new NineMenuList({
      redCount: (counted && home?.redCount?.[counted]) ?? 0,
      routeName: homeRoutes[code] ?? '',
      menuName,
      expandIcon,
    });
  });
}
