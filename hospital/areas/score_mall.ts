/*
 * Lets doctors spend their score on goods: it lists the goods, takes orders, shows an order's
 * details, confirms its arrival and draws the pictures of the goods as SVG. Paying lowers the
 * stock, enters the expense in the member's scores and adds an order to his orders. What he has
 * left is not kept as a number; scoresOf works it out from those entries. In the same way the
 * status of an order follows from its age and from whether it was received.
 */
import { Backpack, BookOpen, Coffee, Headphones, LampDesk, Stethoscope, Thermometer, Umbrella, Watch } from 'lucide-static';
import { icon, palette, svg } from '../../src/ui_kit/images/draw';
import type { Good } from '../data/goods';
import { newId } from '../data/ids';
import type { MallOrder } from '../data/tasks';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { scoresOf } from './tasks';

const glyphs = [Stethoscope, Thermometer, Umbrella, BookOpen, Headphones, Coffee, Backpack, LampDesk, Watch];
const colors = [palette.green, palette.blue, palette.orange, palette.violet, palette.cyan];

/**
 * These numbers are what the app sends as `status` to choose a list of orders; statusOf gives one
 * of them to an order.
 */
const waiting = 10;
const shipped = 20;
const received = 30;

/** The mall where doctors exchange their score for goods. */
export function scoreMall(hospital: Hospital): void {
  const { api, app, data } = hospital;
  const { goods } = data.tasks;
  const ordersOf = ({ doctor }: Call) => data.tasks.memberOf(doctor.id).orders;
  // The addresses of a good's pictures as one text: id 7 with 2 views joins 7-0.svg and 7-1.svg
  // with a comma before hospital.whole gets it.
  const imagesOf = ({ id, views }: Good) =>
    hospital.whole(Array.from({ length: views }, (_, view) => `/mall-pictures/${id}-${view}.svg`).join(','));
  // Shipping is a matter of time alone: an order is waiting until packingMs has passed since
  // createTime and shipped after that, so no timer has to update it. A confirmed receipt outranks
  // both.
  const statusOf = ({ isReceived, createTime }: MallOrder) => {
    if (isReceived) return received;
    return Date.now() - createTime < data.tasks.packingMs ? waiting : shipped;
  };
  // Searches the caller's own orders, so the id of another doctor's order is refused like an
  // unknown one.
  const findOrder = (call: Call) => {
    const order = ordersOf(call).find(({ id }) => id === Number(call.values.orderId));
    if (!order) throw new Refusal(1, '订单不存在');
    return order;
  };

  app.get('/mall-pictures/:name.svg', ({ params }, response) => {
    // The index is the distance from the first good's id, and remainders wrap it round both lists.
    // With a first id of 100, `103-2` gives index 3, the BookOpen glyph, and colour (3 + 2) % 5 =
    // 0, green. Adding the view gives neighbouring views of one good different colours.
    const [id = 0, view = 0] = params.name.split('-').map(Number);
    const index = id - goods[0]!.id;
    response.type('svg').send(drawGood(glyphs[index % glyphs.length]!, colors[(index + view) % colors.length]!, view));
  });

  api.get('shoppingMall/goods', {}, () => ({ data: goods.map((good) => ({ ...good, views: undefined, images: imagesOf(good) })) }));

  api.post('shoppingMall/pay', { keys: ['deliveryId', 'goodId', 'goodNum'] }, ({ doctor, values }) => {
    const member = data.tasks.memberOf(doctor.id);
    const goodNum = Number(values.goodNum);
    const good = goods.find(({ id }) => id === values.goodId);
    const address = data.addresses.find(({ id, doctorAccountId }) => id === values.deliveryId && doctorAccountId === doctor.id);
    if (!good) throw new Refusal(1, '商品已下架');
    if (!address) throw new Refusal(1, '收货地址不存在');
    if (!Number.isInteger(goodNum) || goodNum < 1) throw new Refusal(1, '兑换数量有误');
    if (goodNum > good.exchangeNum) throw new Refusal(1, '库存不足');
    const payScore = good.equivalentValue * goodNum;
    if (payScore > scoresOf(member).score) throw new Refusal(1, '积分不足');
    const createTime = Date.now();
    // Every refusal comes before this point and nothing here awaits, so stock, ledger and order
    // change together or not at all.
    good.exchangeNum -= goodNum;
    // The amount is stored as a positive number; scoretype 2 is what makes scoresOf count it as
    // spent. Newest entries go first.
    member.scores.unshift({ remark: `兑换${good.name}`, createTime, score: payScore, scoretype: 2 });
    // The order gets its own copy of the address, so replacing a field of the doctor's address
    // later doesn't alter it.
    member.orders.unshift({ id: newId(), good, productNum: goodNum, payScore, createTime, address: { ...address }, isReceived: false });
    return { score: scoresOf(member).score };
  });

  api.get('shoppingMall/orders', { keys: ['status', 'pageNo', 'pageSize'] }, (call) => {
    const { status, pageNo, pageSize } = call.values;
    // Page 2 with a size of 10 ends at 20 and shows the entries 10 to 19 of those that have the
    // asked status.
    const end = Number(pageNo) * Number(pageSize);
    const asked = ordersOf(call).filter((order) => statusOf(order) === Number(status));
    return {
      data: asked.slice(end - Number(pageSize), end).map(({ id, good, createTime, payScore, productNum }) => ({
        ...{ id, createTime, payScore },
        ...{ productName: good.name, productImg: imagesOf(good), exchangeNum: productNum },
      })),
    };
  });

  api.get('shoppingMall/orderDetails', { keys: ['orderId'] }, (call) => {
    const { good, address, payScore, productNum } = findOrder(call);
    return {
      areaInfo: address.provinceName + address.cityName + address.countyName,
      address: address.address,
      deliveryName: address.userName,
      deliveryPhone: address.userPhone,
      ...{ productName: good.name, productImg: imagesOf(good), projectDesc: good.brief, payScore, productNum },
    };
  });

  api.get('shoppingMall/receive', { keys: ['orderId'] }, (call) => {
    const order = findOrder(call);
    // Both neighbouring states are refused, each with its own message: already received, or not
    // shipped yet.
    if (statusOf(order) !== shipped) throw new Refusal(1, order.isReceived ? '订单已确认收货' : '订单尚未发货');
    order.isReceived = true;
  });
}

/** A good in front of a wall of one colour; each view comes closer. */
function drawGood(glyph: string, color: string, view: number): string {
  // View 0 is 180 wide with an inset of 90, view 1 is 230 wide with an inset of 65, so the icon
  // grows but stays centred.
  const size = 180 + view * 50;
  const inset = (360 - size) / 2;
  return svg(360, 360,
    `<rect width="360" height="360" fill="${color}" fill-opacity=".12"/><circle cx="180" cy="180" r="${size * 0.72}" fill="#fff" fill-opacity=".6"/>` +
    icon(glyph, color, size, { weight: 1.2 })().replace('<svg ', `<svg x="${inset}" y="${inset}" `));
}
