/*
 * Declares each request as data: its method, its path, the fields it takes and the model that its
 * answer becomes. `service` turns this table into callable functions, and `repository` builds a
 * class on top of them. The class gives two of them another name: `getDetectionReportList` leads
 * to `queryDoctorServerBGJD` and `reportResult` to `reportDetail`. Whoever renames one of those
 * two entries must change that map as well.
 */
import {
  CallVideoCreateMeetModel,
  CommonBaseResponse,
  ConsultingOrderDataModel,
  DetectionReportOrderDetailModel,
  DetectionReportResultDetailModel,
  DetectionReportTemplateListModel,
  FeedBackListModel,
  MeetingCommitResultModel,
  MeetingDoctorDetailModel,
  OrderDataModel,
  OrderServiceRecordTabModel,
  SearchDoctorListModel,
  WordPdfAttachmentPreviewModel,
} from './models';
import { byName, fixed, get, host, inPath, int, ints, post, repository, service, text } from './operation';

/**
 * A field in `inPath` goes on the end of the path: `reportDetail` for order 7 asks for
 * /reportInterpretation/detail/7, hence the slash that its path ends in. The caller doesn't give
 * `fixed` values: `queryDoctorServerBGJD` goes out with 10 orders a page and `orderByStatus` 2
 * whatever else is passed, while the report templates come 20 a page. A `?` marks a field that may
 * be missing, and `dropNulls` leaves such a `patient` out instead of sending null. The entries
 * under /doctor-api/ all end their fields with `host`, which the others don't have.
 */
export const apiClientCommonManager = service({
  attachmentPreview: get('/reportInterpretation/attachmentPreview', [text('attachmentUrl')], WordPdfAttachmentPreviewModel),
  createMeeting: post('/meeting/create', [int('serviceOrderId')], CallVideoCreateMeetModel),
  /** `attachedFiles`: addresses, each with a "," behind it. */
  reportAdd: post(
    '/reportInterpretation/add',
    [int('orderId'), text('analyzeReport'), text('attachedFiles')],
    CommonBaseResponse,
    { as: 'form' },
  ),
  queryDoctorServerBGJD: post(
    'order/bgjd/list',
    [int('pageNo'), fixed('pageSize', 10), ints('states'), int('patient?'), fixed('orderByStatus', 2)],
    OrderDataModel,
    { dropNulls: true },
  ),
  doctorServerAdi: post('/server/doctorServerAdi', [int('orderId')], CommonBaseResponse, { as: 'form' }),
  reportTemplateList: get(
    '/reportInterpretation/templateList',
    [int('pageNo'), fixed('pageSize', 20)],
    DetectionReportTemplateListModel,
  ),
  reportDetail: get('/reportInterpretation/detail/', [inPath(int('orderId'))], DetectionReportResultDetailModel),
  reportOrderDetail: post('/reportInterpretation/detail/info', [int('id')], DetectionReportOrderDetailModel),
  consultOrderList: post(
    '/consult/order/list',
    [int('pageNo'), fixed('pageSize', 10), ints('states'), ints('types')],
    ConsultingOrderDataModel,
  ),
  queryFeedbackList: get('/workOrder/list', [int('pageNo'), fixed('pageSize', 10)], FeedBackListModel),
  orderServiceRecordTab: post('/order/service/menu', [], OrderServiceRecordTabModel),
  searchDoctor: get('/selected/list', [text('doctorName')], SearchDoctorListModel),

  addOrderVideoMany: post(
    '/doctor-api/order/hz/add',
    byName([
      text('title'),
      int('patientId'),
      text('patientName'),
      text('patientPhone'),
      text('briefCase'),
      text('briefCaseFiles'),
      text('result'),
      text('resultFiles'),
      text('diagnosis'),
      text('objective'),
      /** Milliseconds, as digits. */
      text('hzStartTime'),
      text('hzEndTime'),
      text('hzType'),
      text('urgency'),
      ints('accountIds'),
      host,
    ]),
    MeetingCommitResultModel,
  ),
  getMeetingDetail: get('/doctor-api/order/hz/get', [int('id'), host], MeetingDoctorDetailModel),
  mainDoctorProposal: post('/doctor-api/order/hz/sponsor/proposal', [int('id'), text('proposal'), host], CommonBaseResponse),
  mainDoctorEnd: post('/doctor-api/order/hz/sponsor/end', [int('id'), host], CommonBaseResponse),
  mainDoctorCancel: post('/doctor-api/order/hz/sponsor/cancel', [int('id'), text('cancelReason'), host], CommonBaseResponse),
  otherDoctorProposal: post('/doctor-api/order/hz/invited/proposal', [int('id'), text('proposal'), host], CommonBaseResponse),
  otherDoctorEnter: post('/doctor-api/order/hz/invited/enter', [int('id'), host], CommonBaseResponse),
  otherDoctorAccept: post('/doctor-api/order/hz/invited/accept', [int('id'), host], CommonBaseResponse),
  otherDoctorRefuse: post('/doctor-api/order/hz/invited/refuse', [int('id'), text('cancelReason'), host], CommonBaseResponse),
  otherDoctorCancel: post('/doctor-api/order/hz/invited/cancel', [int('id'), text('cancelReason'), host], CommonBaseResponse),
});

/** Report interpretation, online consulting, feedback, and the meetings of several doctors. */
export class CommonManagerRepository extends repository(apiClientCommonManager, {
  getDetectionReportList: 'queryDoctorServerBGJD',
  reportResult: 'reportDetail',
}) {}
