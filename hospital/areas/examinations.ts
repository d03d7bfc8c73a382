/*
 * Serves the examination catalogue, lets a doctor offer a product in a chat, and follows the
 * resulting orders up to their report. An offer is posted to the room and may lead to a simulated
 * purchase later; the application form and the report are then attached to the stored order.
 * Catalogue and orders share data.examinations, and orders are reached through checks that they
 * belong to the calling doctor.
 */
import { ageOf } from '../data/patients';
import { partCode, reported, waiting, type Examination, type Product } from '../data/examinations';
import type { Report } from '../data/reports';
import { cutPage, Refusal, WholeAnswer, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findOrder } from './orders';
import { checkStored } from './storage';

/**
 * Category codes that stand for no filter at all.
 */
const everything = ['', '0'];
const longestReport = { pictures: 9, files: 5 };

/** Examinations that a doctor recommends in the chat, what patients order of them, and the reports. */
export function examinations(hospital: Hospital): void {
  const { api, data } = hospital;
  const store = data.examinations;
  // Puts the content into a complete answer of its own, with a trace id. The categories and the
  // order detail are answered this way, while the other handlers return plain values.
  const traced = (content: unknown) => new WholeAnswer({ code: 0, msg: '成功', data: content, traceId: `t${Date.now()}` });
  const photoOf = ({ photo }: Product) => `${hospital.url}/photos/${photo}.svg`;

  // Ids are the codes read as numbers, and each part carries its category's number as parentId,
  // which ties the two levels together.
  api.get('product/product/category', { keys: ['parentId'] }, () =>
    traced(
      store.categories.map(({ code, name, parts }) => ({
        ...{ id: Number(code), code, name, parentId: 0, level: 1 },
        subList: parts.map((part, index) => ({ id: Number(partCode({ code }, index)), code: partCode({ code }, index), name: part, parentId: Number(code), level: 2 })),
      })),
    ),
  );

  const shownProduct = (product: Product) => {
    const { id, name, price, priceDownLimit, priceUpLimit, tells } = product;
    const content = `<p>${tells}</p><p><b>检测须知</b></p><p>检测前一天清淡饮食，晚十点后禁食。报告在样本送达后三个工作日内出具。</p>`;
    // A product without a lower limit is shown as having a fixed price.
    const isAdjustable = priceDownLimit === undefined ? 0 : 1;
    return { id, name, price, pic: photoOf(product), content, createTime: Date.now(), priceLimit: isAdjustable, priceDownLimit, priceUpLimit };
  };

  api.get('product/list', { keys: ['cateCode', 'pageNo', 'pageSize'] }, ({ values }) => {
    const cateCode = String(values.cateCode);
    const name = String((values.name as string | undefined) ?? '').trim();
    // Codes match by prefix, so a code of 01 also finds products under 0102. An empty name is part
    // of every name and filters nothing.
    const isAskedFor = (product: Product) => (everything.includes(cateCode) || product.cateCode.startsWith(cateCode)) && product.name.includes(name);
    const page = cutPage(store.products.filter(isAskedFor), values);
    return { total: page.total, data: page.data.map(shownProduct) };
  });

  // Turns a missing product into a refusal, so callers can rely on getting one.
  const productOf = (id: unknown): Product => {
    const product = store.findProduct(id);
    if (!product) throw new Refusal(1, '商品已下架');
    return product;
  };
  api.get('product/detail/*', {}, ({ rest }) => shownProduct(productOf(rest)));

  api.post('detectionReport/sendDetection', { keys: ['id', 'serviceOrderId', 'price'] }, ({ doctor, values }) => {
    const order = findOrder(hospital, values.serviceOrderId);
    // An offer needs the doctor's own order, and one that is in state 3.
    if (order.doctorAccountId !== doctor.id || order.state !== 3) throw new Refusal(1, '服务已结束，无法发送');
    const product = productOf(values.id);
    const { id, name, price, priceDownLimit = 0, priceUpLimit = 0 } = product;
    const asked = Number(values.price);
    // The limits are distances from the price, not prices: 300 with 50 down and 100 up allows 250
    // to 400, both included. Missing limits count as 0, which leaves just the price itself.
    if (asked < price - priceDownLimit || asked > price + priceUpLimit) throw new Refusal(1, '价格超出可修改范围');
    data.rooms.post(order.roomId, { messageType: 601, productId: id, productName: name, price: asked, img: photoOf(product) });
    // Infinity turns the simulated purchase off; it must not reach setTimeout, which would fire
    // almost at once. unref keeps a waiting purchase from holding the process open. The purchase
    // uses the offered price, not the catalogue's.
    if (store.buyAfterMs !== Infinity) setTimeout(() => store.buy(order, product, asked), store.buyAfterMs).unref();
  });

  const patientOf = ({ patientId }: Pick<Examination, 'patientId'>) => data.patients.find(patientId)!;

  api.post('order/jcfw/list', { keys: ['pageNo', 'pageSize', 'states', 'orderByStatus'] }, ({ doctor, values }) => {
    const { states, patientId } = values as { states: number[]; patientId?: number };
    // The first filter yields a new array, so the sort leaves the store's order alone. Both
    // filters run before the paging, so the total counts the matches and not the page.
    const asked = store.orders
      .filter((order) => order.doctorAccountId === doctor.id && states.includes(order.state))
      .filter((order) => patientId === undefined || order.patientId === patientId)
      .sort((a, b) => b.createTime - a.createTime);
    const page = cutPage(asked, values);
    const shown = page.data.map((order) => {
      const { id, state, createTime, orderNo, reportId, product } = order;
      const patient = patientOf(order);
      const { patientName, sex: patientSex, patientAccountId } = patient;
      return {
        ...{ id, state, createTime, orderNo, reportId, doctorProductName: product.name, isUploadReport: reportId ? 1 : 0 },
        ...{ patientId: order.patientId, patientAccountId, patientName, patientSex, patientAge: ageOf(patient) },
      };
    });
    return { total: page.total, data: shown };
  });

  const orderOf = ({ doctor }: Call, id: unknown): Examination => {
    const order = store.find(id);
    // A missing order gives undefined here, so unknown ids and other doctors' orders get the same
    // refusal.
    if (order?.doctorAccountId !== doctor.id) throw new Refusal(1, '订单不存在');
    return order;
  };

  api.get('detectionReport/order/detail', { keys: ['id'] }, (call) => {
    const order = orderOf(call, call.values.id);
    const { id, state, createTime, orderNo, reportId, applyFormUrl, referrer, product, unitPrice, isPosted } = order;
    const { doctorName, technicalName, hospitalName, avatar: doctorPic } = call.doctor;
    const { patientName, phone: patientPhone, patientId, address } = patientOf(order);
    // Splits an address into city, district and street: 杭州市西湖区文三路259号 becomes 杭州市, 西湖区 and
    // 文三路259号. An address of another form is kept whole as the street.
    const [, cityName, countyName, street] = /^(.+?市)(.+?[区县])(.+)$/.exec(address) ?? ['', '', '', address];
    // An order holds a single item, so its amount equals the unit price. A posted report comes
    // with a delivery address, any other with an email address.
    return traced({
      ...{ id, state, createTime, orderNo, serialNo: orderNo, reportId, applyFormUrl, unitPrice, amount: 1, orderAmount: unitPrice },
      ...{ doctorProductName: product.name, productPic: photoOf(product), doctorName, technicalName, hospitalName, doctorPic },
      ...{ patientName, patientPhone, payTypeName: '微信支付', paySerialNo: `42000${createTime}${id}` },
      ...(referrer && { ass3Name: referrer.name, ass3Phone: referrer.phone }),
      ...(isPosted ?
        { deliveryInfoObj: { userName: patientName, userPhone: patientPhone, provinceName: '浙江省', cityName, countyName, address: street, diseaseDesc: '工作日送达' } }
      : { email: `patient${patientId}@example.com` }),
    });
  });

  api.post('detectionReport/apply/upload', { keys: ['id', 'applyFormUrl'] }, (call) => {
    const order = orderOf(call, call.values.id);
    // At most one address is accepted, and the order changes after this check. A later upload
    // replaces the earlier form.
    const [address] = checkStored(hospital, call.values.applyFormUrl, 1);
    order.applyFormUrl = address;
  });

  api.post('detectionReport/add', { keys: ['detectionTime', 'reportOrg', 'reportTitle', 'serviceOrderId'] }, (call) => {
    const { detectionTime, reportOrg, reportTitle, reportImgs, attachedFiles } = call.values as unknown as Report;
    const order = orderOf(call, call.values.serviceOrderId);
    // Tested before the state check below, which would also refuse a reported order, but with a
    // less fitting message.
    if (order.state === reported) throw new Refusal(1, '该订单已上传报告');
    if (order.state !== waiting || !reportTitle || !reportOrg || !detectionTime) throw new Refusal(1, '报告信息不完整');
    // The two sides are equal when both kinds are given or neither is, so exactly one of pictures
    // and files gets through.
    if ((reportImgs === undefined) === (attachedFiles === undefined)) throw new Refusal(1, '请上传纸质报告或附件');
    if (reportImgs !== undefined) checkStored(hospital, reportImgs, longestReport.pictures);
    else checkStored(hospital, attachedFiles, longestReport.files);
    // Comes after all checks, so a refused report leaves the order as it was.
    store.report(order, { detectionTime, reportOrg, reportTitle, reportImgs, attachedFiles });
  });
}
