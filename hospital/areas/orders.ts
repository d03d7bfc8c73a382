/*
 * Serves the doctor's service orders and moves them from state to state. Lists start from
 * `ordersOf`, which keeps one doctor and one type, and go through `pageOf` for filtering, sorting
 * and paging. Decisions first fetch the order with `ownOrder`, then check its state, and only then
 * write to the stored order through `change`. Payment and chat messages come after that write.
 */
import { appointment, consulting, inquiry, interpretation, isNew, isTalk, medicationRequest, type Order } from '../data/orders';
import { pharmacistName } from '../data/prescriptions';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/**
 * An appointment goes from 9 to 2 when approved or to 10 when rejected; accepting takes an order
 * from 2 to 3, and closing it from 3 to 4.
 */
const inService = 3;
const finished = 4;
const booked = 2;
const awaitingConfirmation = 9;
const rejected = 10;
const approves = 1;

/** The order with that id, whoever asks. */
export function findOrder({ data }: Hospital, id: unknown): Order {
  // Ids may come as text or as numbers, so "3001" and 3001 find the same order.
  const order = data.orders.find((one) => one.id === Number(id));
  if (!order) throw new Refusal(1, '订单不存在');
  return order;
}

/** The order with that id, if it is the doctor's own. */
export function ownOrder({ data }: Hospital, { doctor }: Call, id: unknown): Order {
  const order = data.orders.find((one) => one.id === Number(id));
  // An unknown order and another doctor's order get the same refusal, so the answer does not tell
  // which of the two it was.
  if (order?.doctorAccountId !== doctor.id) throw new Refusal(1, '订单不存在');
  return order;
}

/** Brings the doctor what he asks for such a service. A medication request costs nothing. */
export function payFor({ data }: Hospital, order: Order): void {
  const service = data.desks.of(order.doctorAccountId).services.find(({ businessType }) => businessType === order.orderType);
  // An amount of 0 on the order counts as given and does not fall back to the price; the check
  // below then books nothing. Without a matching service on the doctor's desk nothing is booked
  // either, whatever the amount.
  const amount = order.orderAmount ?? service?.realPrice;
  if (service && amount) data.wallet.earn(order, service.title, amount);
}

/** The doctor's orders: their lists and counts, and what he decides about them. */
export function orders(hospital: Hospital): void {
  const { api, data } = hospital;
  const ordersOf = ({ doctor }: Call, type: number) =>
    data.orders.filter((order) => order.doctorAccountId === doctor.id && order.orderType === type);

  const orderOf = (call: Call, key: string) => ownOrder(hospital, call, call.values[key]);

  const shown = (order: Order) => ({
    ...order,
    imageUrls: hospital.whole(order.imageUrls),
    // The chat takes the other party's portrait from here, be it a pharmacist or a patient.
    pharmacistPic: hospital.url + (data.patients.find(order.patientId)?.avatar ?? ''),
  });

  /** Cut into pages, the newest first; `orderByStatus` 1 puts what waits for the doctor before the rest. */
  const pageOf = (all: Order[], { values }: Call) => {
    // Without `states` every order passes, while an empty list lets none through.
    const states = values.states as number[] | undefined;
    // The first difference decides only if it is not 0, otherwise the time does. With
    // `orderByStatus` 1, a waiting order made at 100 comes before a handled one made at 200 (1 - 0
    // puts it first); without it, the one made at 200 leads.
    const sorted = all
      .filter(({ state }) => !states || states.includes(state))
      .sort((a, b) => (values.orderByStatus === 1 ? Number(isNew(b)) - Number(isNew(a)) : 0) || b.createTime - a.createTime);
    const { total, data } = cutPage(sorted, values);
    return { total, data: data.map(shown) };
  };

  const keys = ['pageNo', 'pageSize'];
  api.post('order/twwz/list', { keys: [...keys, 'orderByStatus'] }, (call) => pageOf(ordersOf(call, inquiry), call));
  api.post('order/yywz/list', { keys: [...keys, 'orderByStatus'] }, (call) => pageOf(ordersOf(call, appointment), call));
  api.post('consult/order/list', { keys: [...keys, 'states', 'types'] }, (call) => pageOf(ordersOf(call, consulting), call));

  api.post('order/bgjd/list', { keys: [...keys, 'states', 'orderByStatus'] }, (call) => {
    const { patient } = call.values;
    // The patient is optional, and his id is compared without conversion.
    const isMeant = ({ patientId }: Order) => patient === undefined || patientId === patient;
    return pageOf(ordersOf(call, interpretation).filter(isMeant), call);
  });

  /** The patient asks for the drugs of the prescription that waits for the doctor. */
  const withDrugs = (order: ReturnType<typeof shown>) => {
    // Each medication request needs at least one prescription, as the last one is unpacked without
    // a check.
    const { id, status, list } = data.prescriptions.of(order.id).at(-1)!;
    return { ...order, pharmacistName, prescriptionOrderId: id, prescriptionStatus: status, drugList: list };
  };
  api.post('order/yysq/list', { keys: [...keys, 'states', 'orderByStatus'] }, (call) => {
    // The page is cut first, so prescriptions are looked up only for the orders on it.
    const page = pageOf(ordersOf(call, medicationRequest), call);
    return { total: page.total, data: page.data.map(withDrugs) };
  });

  api.get('server/queryDoctorServerProductInfoCount', { keys: ['orderType'] }, (call) => {
    const all = ordersOf(call, Number(call.values.orderType));
    const newServerCount = all.filter(isNew).length;
    // A booked appointment already counts as running, a booked order of another type does not.
    const isRunning = ({ orderType, state }: Order) => state === inService || (orderType === appointment && state === booked);
    return { newServerCount, inServerCount: all.filter(isRunning).length };
  });
  api.get('patient/myServiceRedCount', {}, (call) => ({
    twdCount: ordersOf(call, inquiry).filter(isNew).length,
    yydCount: ordersOf(call, appointment).filter(isNew).length,
    zxdCount: ordersOf(call, consulting).filter(isNew).length,
  }));
  api.post('order/service/menu', {}, () => [
    { type: inquiry, desc: '图文问诊' },
    { type: appointment, desc: '预约问诊' },
    { type: consulting, desc: '在线咨询' },
  ]);

  api.get('server/queryPendingFollowUpPatients', { keys: ['pageNo', 'pageSize'] }, (call) => {
    // The two lists may be joined in either order, since `pageOf` sorts them together by time.
    const waiting = [...ordersOf(call, appointment), ...ordersOf(call, inquiry)].filter(({ state }) => state === booked);
    return pageOf(waiting, call);
  });

  api.get('server/getOne', { keys: ['serviceOrderId'] }, (call) => shown(orderOf(call, 'serviceOrderId')));

  // This writes into the stored order itself, so the next list shows the change at once.
  // `updateTime` comes last and wins over anything in `changes`.
  const change = (order: Order, changes: Partial<Order>) => void Object.assign(order, changes, { updateTime: Date.now() });

  api.post('server/doctorServerAdi', { as: 'form', keys: ['orderId'] }, (call) => {
    const order = orderOf(call, 'orderId');
    const isRequest = order.orderType === medicationRequest;
    // A request is opened by accepting it, however often.
    if (isRequest && [inService, finished].includes(order.state)) return;
    if (order.state !== booked) throw new Refusal(1, '订单状态已变更');
    // Talks other than `consulting` cannot be accepted as long as the doctor's id is in
    // `faceChecks`. The order is still untouched here, so he can simply try again afterwards.
    if (isTalk(order) && order.orderType !== consulting && data.signing.faceChecks.has(call.doctor.id)) throw new Refusal(1, '请先完成人脸识别');
    const acceptTime = Date.now();
    // Both times come from one reading of the clock, so the expected end lies exactly 172,800,000
    // ms, or 48 hours, after the acceptance.
    change(order, { state: inService, acceptTime, expectServiceEndTime: acceptTime + 48 * 3_600_000 });
    // A request that was opened before has returned above, so the message is posted once for each
    // request.
    if (isRequest) data.rooms.post(order.roomId, { messageType: 3002 });
  });

  api.post('server/doctorReview', { keys: ['id', 'reviewType'] }, (call) => {
    const order = orderOf(call, 'id');
    if (order.state !== awaitingConfirmation) throw new Refusal(1, '该预约已处理');
    // Approval only books the appointment; it still has to be accepted before the service runs.
    // Any value other than 1 rejects it.
    if (call.values.reviewType === approves) change(order, { state: booked });
    else change(order, { state: rejected, endReasonDesc: String(call.values.reviewDesc) });
  });

  api.post('server/closeOrder', { keys: ['endReasonDesc', 'endReasonType', 'refund', 'id'] }, (call) => {
    const order = orderOf(call, 'id');
    // This check also keeps an order from being paid twice: the first closing sets it to finished,
    // and a second one is refused here.
    if (order.state !== inService) throw new Refusal(1, '服务已结束');
    const { endReasonDesc, endReasonType } = call.values as Pick<Order, 'endReasonDesc' | 'endReasonType'>;
    change(order, { state: finished, endTime: Date.now(), endReasonDesc, endReasonType });
    // A `refund` of 1 leaves the wallet alone; with 0, as with any other value, the doctor is
    // paid.
    if (call.values.refund !== 1) payFor(hospital, order);
    data.rooms.post(order.roomId, { messageType: 999 });
  });
}
