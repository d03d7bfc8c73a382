/*
 * Supplies what the cards in a consultation room show: photos, replies to questions and the
 * evaluation of an order. Photos are drawn on request from a table of icons and colours. Replies
 * and evaluations are fixed texts, so the hospital's data only decides whether an order exists.
 */
import { Dna, Footprints, Gauge, HeartPulse, Pill, Salad, TestTube } from 'lucide-static';
import { palette } from '../../src/ui_kit/images/draw';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/**
 * Keyed by question id; an id without an entry yields an undefined reply, not a refusal.
 */
const answers: Record<number, string> = {
  1: '<p>您好，医生会在 <b>24 小时</b>内回复您。</p><p>如有胸痛、呼吸困难等急症，请立即拨打 120。</p>',
};

const impressions = ['耐心细致', '专业', '回复及时', '解答清楚', '态度亲切'];

const { green, orange, blue, red, violet, cyan } = palette;

/**
 * The key is the name in the address, so /photos/legs.svg shows orange footprints. Each glyph is
 * SVG text whose size of 24 is replaced by 140 when drawn; placed at 130 and 80, it sits in the
 * middle of the 400 by 300 picture.
 */
const photos: Record<string, [glyph: string, color: string]> = {
  legs: [Footprints, orange],
  pressure: [Gauge, blue],
  heart: [HeartPulse, red],
  drugs: [Pill, violet],
  test: [TestTube, cyan],
  gene: [Dna, violet],
  food: [Salad, green],
};

/** The app stretches pictures to their boxes; these fill any box and keep their proportions. */
const drawPhoto = ([glyph, color]: [string, string]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300" preserveAspectRatio="xMidYMid slice" color="${color}">
    <rect width="400" height="300" fill="#fff"/><rect width="400" height="300" fill="${color}" fill-opacity=".16"/>
    ${glyph.replace(/<svg/, '<svg x="130" y="80"').replace('width="24"', 'width="140"').replace('height="24"', 'height="140"')}
  </svg>`;

/** What the cards of a consultation room ask for. */
export function chatCards(hospital: Hospital): void {
  const { api, app, data } = hospital;

  app.get('/photos/:name.svg', ({ params }, response) => {
    const photo = photos[params.name];
    if (photo) response.type('svg').send(drawPhoto(photo));
    else response.sendStatus(404);
  });

  api.get('qa/content', { keys: ['id'] }, ({ values }) => ({ id: Number(values.id), reply: answers[Number(values.id)] }));

  api.post('evaluate/queryEvaluate', { keys: ['id'] }, ({ values }) => {
    const order = data.orders.find(({ id }) => id === values.id);
    if (!order) throw new Refusal(1, '暂无评价');
    // Apart from orderId, the evaluation is the same for each order, with the first four of the
    // five tags checked.
    return {
      id: 1,
      orderId: order.id,
      score: 9,
      content: '林医生很耐心，问得很仔细，开的药吃了一周腿就不肿了。',
      tagItems: impressions.map((tag, index) => ({ tag, checked: index < 4 ? 1 : 0 })),
    };
  });
}
