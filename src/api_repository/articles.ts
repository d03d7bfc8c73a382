/*
 * Declares the article requests as a table of path, fields and answer model, which `service` turns
 * into callable functions; two field lists are shared between entries.
 */
import {
  BaseModel,
  PatientArticleCommentListModel,
  PatientArticleListModel,
  PatientArticleQueryModel,
  type PatientIDsModel,
} from './models';
import { fixed, get, int, post, service, text, value } from './operation';

/**
 * Both lists send this, ten articles a page; `dropNulls` there leaves out a title that isn't
 * given.
 */
const search = [text('title?'), int('pageNo'), fixed('pageSize', 10)] as const;
/**
 * Adding and updating share these fields, so one added here goes out with both; `updateEdu` only
 * puts the `id` before them.
 */
const article = [text('content'), text('imgUrl'), int('open'), text('tags'), text('title')] as const;

/** Patient-education articles. */
export const articleApi = service({
  queryEduList: get('cms/queryEduList', search, PatientArticleListModel, { dropNulls: true }),
  queryMyEduList: get('cms/queryMyEduList', search, PatientArticleListModel, { dropNulls: true }),
  getEduDetail: get('cms/getEduDetail', [int('id')], PatientArticleQueryModel),
  queryCommentList: get(
    'cms/queryCommentList',
    [int('eduId'), fixed('pageNo', 1), fixed('pageSize', 10)],
    PatientArticleCommentListModel,
  ),
  doComment: post('cms/doComment', [int('eduId'), text('content')], BaseModel),
  /** `type` 1 likes an article, 0 takes the like back. */
  doLike: post('cms/doLike', [int('eduId'), int('type')], BaseModel),
  addEdu: post('cms/addEdu', article, BaseModel),
  updateEdu: post('cms/updateEdu', [int('id'), ...article], BaseModel),
  delEdu: post('cms/delEdu', [int('id')], BaseModel),
  sendEduMsg: post('cms/sendEduMsg', [int('eduId'), value<PatientIDsModel[]>()('patientReqList')], BaseModel),
});
