/*
 * Lets a doctor open an interpretation order, look through templates, file his interpretation once
 * and read it back. Whatever concerns an order goes through find(), which narrows ownOrder() to
 * this order type. Filing stores the answer first and calls payFor() after that.
 */
import { interpretation } from '../data/orders';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { ownOrder, payFor } from './orders';

const inService = 3;

/** The reports that a doctor interprets for his patients. */
export function interpretations(hospital: Hospital): void {
  const { api, data } = hospital;
  const { written, templates } = data.interpretations;

  const find = (call: Call, id: unknown) => {
    const order = ownOrder(hospital, call, id);
    // An order of another type is refused as if it didn't exist.
    if (order.orderType !== interpretation) throw new Refusal(1, '订单不存在');
    return order;
  };

  api.post('reportInterpretation/detail/info', { keys: ['id'] }, (call) => {
    const order = find(call, call.values.id);
    const { doctor } = call;
    return {
      ...order,
      ...{ orderNo: order.serialNo, hospitalName: doctor.hospitalName, doctorPic: hospital.whole(doctor.avatar) },
      imageUrls: hospital.whole(order.imageUrls),
    };
  });

  api.get('reportInterpretation/templateList', { keys: ['pageNo', 'pageSize'] }, ({ values }) =>
    cutPage(
      templates.map(({ name, fileUrl }) => ({ name, fileUrl: hospital.whole(fileUrl) })),
      values,
    ),
  );

  api.post('reportInterpretation/add', { as: 'form', keys: ['orderId', 'analyzeReport', 'attachedFiles'] }, (call) => {
    const order = find(call, call.values.orderId);
    // Comes before the state check, so a repeated filing is told the real reason, and before
    // payFor(), so an answered order doesn't reach it again.
    if (written.has(order.id)) throw new Refusal(1, '该报告已完成解读');
    if (order.state !== inService) throw new Refusal(1, '请先接诊');
    const { analyzeReport, attachedFiles } = call.values as { analyzeReport: string; attachedFiles: string };
    // An img tag must have a single src that starts with http and must close right after it; one
    // with a width, for example, is refused. Text without images passes.
    if (/<img(?! src="http[^"]*"\/>)/.test(analyzeReport)) throw new Refusal(1, '图片地址有误');
    // Each address needs a comma behind it, the last one too: "http:a,http:b," passes,
    // "http:a,http:b" doesn't. Nothing attached is fine.
    if (attachedFiles && !/^(https?:[^,]+,)+$/.test(attachedFiles)) throw new Refusal(1, '附件地址有误');
    data.interpretations.write(order, { analyzeTime: Date.now(), analyzeReport, attachedFiles });
    payFor(hospital, order);
  });

  api.get('reportInterpretation/detail/*', {}, (call) => {
    const order = find(call, call.rest);
    const answer = written.get(order.id);
    if (!answer) throw new Refusal(1, '报告尚未解读');
    const { id: orderId, serialNo: orderNo, patientName, doctorName } = order;
    return { ...answer, attachedFiles: hospital.whole(answer.attachedFiles), orderId, orderNo, patientName, doctorName };
  });
}
