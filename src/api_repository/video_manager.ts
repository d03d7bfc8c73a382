/*
 * Declares the calls for the doctor's appointments: their counts, the list of orders, the face
 * check and the acceptance of an order.
 */
import {
  CommonBaseResponse,
  FactIdentityModel,
  OnlineConsultingModel,
  OrderDataModel,
  ServiceListRedCountDataModel,
} from './models';
import { fixed, get, int, ints, post, repository, service } from './operation';

/**
 * In `queryDoctorServerYYWZ` the page and the states may be left out, and `dropNulls` keeps absent
 * values from being sent; `orderByStatus` must be given. The class below offers this call as
 * `getOrderList`.
 */
export const apiClientVideoManager = service({
  queryDoctorServerProductInfoCount: get(
    '/server/queryDoctorServerProductInfoCount',
    [int('orderType')],
    OnlineConsultingModel,
  ),
  myServiceRedCount: get('/patient/myServiceRedCount', [], ServiceListRedCountDataModel),
  face: post('/identity/face', [], FactIdentityModel),
  doctorServerAdi: post('/server/doctorServerAdi', [int('orderId')], CommonBaseResponse, { as: 'form' }),
  queryDoctorServerYYWZ: post(
    'order/yywz/list',
    [int('pageNo?'), fixed('pageSize', 10), ints('states?'), int('orderByStatus')],
    OrderDataModel,
    { dropNulls: true },
  ),
});

/** Video appointments, and accepting an order. */
export class VideoManagerRepository extends repository(apiClientVideoManager, {
  getOrderList: 'queryDoctorServerYYWZ',
}) {}
