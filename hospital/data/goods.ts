/** What the score mall offers. */
export interface Good {
  id: number;
  name: string;
  /** The stock. */
  exchangeNum: number;
  /** The price in score. */
  equivalentValue: number;
  /** How many pictures there are of it. */
  views: number;
  /** HTML. */
  brief: string;
}

/**
 * Price comes before stock here, the other way round than in Good. A stock of 0, as with the desk
 * lamp, still lists the article.
 */
const shelf: [name: string, price: number, stock: number, views: number, brief: string][] = [
  ['双头听诊器 成人儿童两用 心内科临床专用', 1200, 12, 3, '不锈钢胸件，低频与高频切换灵敏，附备用耳塞与膜片。'],
  ['医用电子体温计', 150, 60, 2, '30秒测温，软头防水，带记忆功能。'],
  ['全自动晴雨伞', 180, 35, 1, '十骨加固，一键开合。'],
  ['《内科学》精装笔记本套装', 260, 18, 2, '含A5笔记本2本、签字笔3支，查房随手记。'],
  ['头戴式降噪耳机 值班休息好伴侣', 2600, 3, 3, '主动降噪，续航40小时。'],
  ['保温咖啡杯', 320, 26, 1, '316不锈钢内胆，保温12小时。'],
  ['大容量通勤双肩包', 880, 9, 2, '可放15.6英寸电脑，背板透气。'],
  ['护眼台灯', 960, 0, 1, '国AA级照度，无可视频闪。'],
  ['运动手环', 1500, 7, 2, '心率、血氧、睡眠监测，两周续航。'],
];

/**
 * Builds new objects on each call, so a changed stock does not reach the shelf. The brief goes
 * into the HTML as it is and must therefore be valid there.
 */
export const createGoods = (): Good[] =>
  shelf.map(([name, equivalentValue, exchangeNum, views, brief], index) => ({
    id: 301 + index,
    name,
    exchangeNum,
    equivalentValue,
    views,
    brief: `<h3>商品介绍</h3><p>${brief}</p><h3>兑换说明</h3><p>兑换成功后1至3个工作日内发货，非质量问题不支持退换。</p>`,
  }));
