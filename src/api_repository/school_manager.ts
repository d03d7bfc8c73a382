/*
 * Declares the calls for the home of the academic centre and for the doctor's team: its members,
 * log and notifications. The repository class offers the same calls to the pages, with
 * `getSchoolHomeData` as another name for the first.
 */
import { BaseModel, SchoolHomeModel, TeamMemberListModel, TeamMemberLogListModel, TeamMemberNotifyListModel } from './models';
import { fixed, get, int, post, repository, service, text } from './operation';

/**
 * `teamAdd` takes the account id of the follower, whereas `teamDel` and `teamAddOption` take an
 * `id`; the two kinds aren't interchangeable.
 */
export const apiClientSchoolManager = service({
  getSchoolHome: get('/cms/queryCmsHomeInfo', [], SchoolHomeModel),
  teamMemberList: get('/team/member/list', [int('pageNo'), fixed('pageSize', 10)], TeamMemberListModel),
  teamSearch: get('/team/search', [text('keyWord'), int('pageNo'), fixed('pageSize', 10)], TeamMemberListModel),
  teamAdd: post('/team/member/add', [int('followerAccountId')], BaseModel),
  teamDel: post('/team/member/del', [int('id')], BaseModel),
  teamLog: get('/team/log', [int('pageNo'), fixed('pageSize', 10)], TeamMemberLogListModel),
  teamMemberNotify: get('/team/member/notify/list', [int('pageNo'), fixed('pageSize', 10)], TeamMemberNotifyListModel),
  /** `state`: "ACCEPT" or "REFUSE". */
  teamAddOption: post('/team/member/add/option', [int('id'), text('state')], BaseModel),
});

/** The academic centre and the doctor's team. */
export class SchoolManagerRepository extends repository(apiClientSchoolManager, {
  getSchoolHomeData: 'getSchoolHome',
}) {}
