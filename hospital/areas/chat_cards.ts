import { Footprints, Gauge, HeartPulse, Pill, Salad, TestTube } from 'lucide-static';
import { palette } from '../../src/ui_kit/images/draw';
import { wholeConsultation, type Posted } from '../data/talks';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const answers: Record<number, string> = {
  1: '<p>您好，医生会在 <b>24 小时</b>内回复您。</p><p>如有胸痛、呼吸困难等急症，请立即拨打 120。</p>',
};

const impressions = ['耐心细致', '专业', '回复及时', '解答清楚', '态度亲切'];

const { green, orange, blue, red, violet, cyan } = palette;

const photos: Record<string, [glyph: string, color: string]> = {
  legs: [Footprints, orange],
  pressure: [Gauge, blue],
  heart: [HeartPulse, red],
  drugs: [Pill, violet],
  test: [TestTube, cyan],
  food: [Salad, green],
};

const drawPhoto = ([glyph, color]: [string, string]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" color="${color}">
    <rect width="400" height="300" fill="#fff"/><rect width="400" height="300" fill="${color}" fill-opacity=".16"/>
    ${glyph.replace(/<svg/, '<svg x="130" y="80"').replace('width="24"', 'width="140"').replace('height="24"', 'height="140"')}
  </svg>`;

/** What the cards of a consultation room ask for. */
export function chatCards(hospital: Hospital): void {
  const { api, app, data } = hospital;

  /** Tells the room that asked for a signature what became of it. */
  const follow = (key: 'rpId' | 'caseHistoryId', id: number, next: (asked: Posted) => Posted) => {
    for (const { roomId } of data.orders) {
      const asked = data.rooms.messagesOf(roomId).findLast((message) => message[key] === id);
      if (asked) data.rooms.post(roomId, next(asked));
    }
  };
  data.signing.onSigned.prescription = (id) => follow('rpId', id, ({ orderNo }) => ({ messageType: 75, rpId: id, orderNo }));
  data.signing.onSigned.record = (id) =>
    follow('caseHistoryId', id, ({ diagnose, suggest }) => {
      const url = `${hospital.url}/documents/view?name=${encodeURIComponent('诊疗病历')}`;
      return { messageType: 40, caseHistoryId: id, url, diagnose, suggest };
    });

  app.get('/photos/:name.svg', ({ params }, response) => {
    const photo = photos[params.name];
    if (photo) response.type('svg').send(drawPhoto(photo));
    else response.sendStatus(404);
  });

  api.get('qa/content', { keys: ['id'] }, ({ values }) => ({ id: Number(values.id), reply: answers[Number(values.id)] }));

  api.post('evaluate/queryEvaluate', { keys: ['id'] }, ({ values }) => {
    const order = data.orders.find(({ id }) => id === values.id);
    if (!order) throw new Refusal(1, '暂无评价');
    return {
      id: 1,
      orderId: order.id,
      score: 9,
      content: '林医生很耐心，问得很仔细，开的药吃了一周腿就不肿了。',
      tagItems: impressions.map((tag, index) => ({ tag, checked: index < 4 ? 1 : 0 })),
    };
  });

  api.get('prescriptionOrder/getPrescriptionOrder', { keys: ['orderId'] }, ({ values }) => {
    const id = Number(values.orderId);
    const posted = wholeConsultation.find(({ rpId }) => rpId === id);
    if (!posted) throw new Refusal(1, '处方不存在');
    const order = data.orders.find((one) => one.id === 3007)!;
    const { patientId, patientAccountId, patientName, patientSex, patientAge } = order;
    return {
      ...{ id, orderNo: `RP${id}`, serviceOrderId: order.id, createTime: order.createTime },
      ...{ patientId, patientAccountId, patientName, patientSex, patientAge },
      diagnosisIcdList: [{ diseaseCode: 'I50.9', diseaseDesc: '慢性心力衰竭' }],
      list: posted.drugList ?? [{ drugId: 1, drugName: '呋塞米片', specification: '20mg×100片', drugAmount: 1, frequency: '每日1次' }],
      pdf: `${hospital.url}/documents/1.svg?name=${encodeURIComponent('处方笺')}`,
      ...(posted.messageType === 80 && { status: 4, refusedReason: '氯化钾与缬沙坦合用，请核对血钾。' }),
    };
  });
}
