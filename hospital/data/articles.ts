const day = 24 * 60 * 60 * 1000;

interface Comment {
  accountName: string;
  content: string;
  createdTime: number;
  technicalName: string;
  avatar: string;
}

/** What a doctor has written for patients, as the API names its fields. */
export interface Article {
  id: number;
  tenantId: number;
  /** The account of the doctor. */
  creatorId: number;
  title: string;
  content: string;
  /** 1: every doctor of the hospital may use it. */
  open: number;
  tags: string;
  imgUrl: string;
  createdTime: number;
  watchCount: number;
  shareCount: number;
  /** By patients; the doctors are known by their accounts. */
  patientLikes: number;
  likedBy: Set<number>;
  comments: Comment[];
}

/** Each piece of a text is followed by it; besides, one stands at the start for each piece that isn't a picture. */
export const marker = '$KX$';

const photoOf = (name: string) => `/photos/${name}.svg`;

/** A paragraph in brackets is the name of a photo. */
function contentOf(paragraphs: string[]): string {
  const pieces = paragraphs.map((paragraph) => {
    const photo = /^\[(.+)\]$/.exec(paragraph)?.[1];
    return photo ? `<img src="${photoOf(photo)}">` : `<p>${paragraph}\n</p>`;
  });
  return marker.repeat(pieces.filter((piece) => piece.startsWith('<p>')).length) + pieces.map((piece) => piece + marker).join('');
}

const ownAccount = 1001;
const colleague = 1005;

/** The one that a doctor has sent in a chat. */
export const saltArticle = { eduId: 12, imgUrl: photoOf('food'), title: '水肿患者的低盐饮食：每天 5 克盐怎么控制，外出就餐时又该注意什么' };

const written: [title: string, photo: string, tags: string, creatorId: number, paragraphs: string[]][] = [
  [
    '在家量血压的七个细节',
    'pressure',
    '高血压病',
    colleague,
    [
      '测量前半小时不喝咖啡、不吸烟，先安静地坐五分钟。',
      '[pressure]',
      '袖带和心脏在同一高度，松紧以能伸进一根手指为宜。\n早晚各量两遍，间隔一分钟，取平均值。\n把结果记下来，复诊时带给医生。',
    ],
  ],
  [
    '支架术后，这三种药不能自己停',
    'drugs',
    '冠心病,支架术后,双联抗血小板治疗',
    ownAccount,
    ['抗血小板药、他汀和 β 受体阻滞剂保护着您的支架。', '[drugs]', '需要拔牙或做胃镜时，先问问医生。\n漏服一次不必补双倍，下一次按时吃就好。'],
  ],
  ['他汀类药物的常见疑问', 'test', '高脂血症', colleague, ['转氨酶轻度升高不必停药，四周后复查。', '肌肉酸痛明显时请及时联系医生。']],
  [saltArticle.title, 'food', '慢性心力衰竭,水肿', ownAccount, [
    '5 克盐大约是一个啤酒瓶盖的量，酱油、咸菜和挂面里的盐也要算进去。',
    '[food]',
    '外出就餐时，可以请厨房少放盐，汤汁不拌饭。\n每天早晨空腹称体重，三天增加 2 公斤以上要告诉医生。',
  ]],
  ['心衰患者如何记录体重和尿量', 'heart', '慢性心力衰竭', colleague, ['每天同一时间、穿同样的衣服称体重。', '尿量突然减少、夜里憋醒时，请尽快就诊。']],
  ['房颤患者服用抗凝药的注意事项', 'heart', '心房颤动', colleague, ['固定时间服药，刷牙时换软毛牙刷。', '出现黑便或碰撞后大片瘀青，要马上就医。']],
  ['走路也能降血压：每天三十分钟怎么走', 'legs', '高血压病,运动康复', ownAccount, ['[legs]', '走到微微出汗、还能说话的速度最合适。\n血压高于 180/110 mmHg 时先休息，不要运动。']],
  ['妊娠期高血压的居家监测', 'pressure', '妊娠期高血压', colleague, ['每天早晚各测一次血压，并数胎动。', '出现头痛、眼花、上腹痛时立即去医院。']],
  ['糖尿病患者的早餐怎么搭配', 'food', '2型糖尿病', colleague, ['一份主食、一份蛋白、一份蔬菜。', '[food]', '粥煮得越烂，血糖升得越快。']],
  ['动态心电图检查前后要做什么', 'test', '室性期前收缩,心房颤动', colleague, ['检查当天穿宽松的上衣，不要洗澡。', '把心慌的时间记下来，对照结果时很有用。']],
  ['夜里睡不好，血压也会高', 'heart', '高血压病,睡眠障碍', ownAccount, ['打鼾并且白天犯困的患者，建议查一次睡眠呼吸监测。', '睡前一小时放下手机，室温保持在 22 度左右。']],
  ['体检报告上的“窦性心律不齐”要紧吗', 'heart', '窦性心律不齐', colleague, ['多数年轻人的心率随呼吸变化，是正常现象。']],
  ['秋冬季节，心脑血管病患者的十条建议', 'heart', '冠心病,高血压病,脑梗死', colleague, ['清晨不要急着起床，先在床边坐一分钟。', '出门戴好帽子和围巾，流感疫苗每年接种一次。']],
];

const remarks: [name: string, technicalName: string, content: string][] = [
  ['顾念慈', '主治医师', '写得很清楚，已经转给我的几位患者了。'],
  ['王建国', '', '谢谢林医生，照着做了两个星期，腿不那么肿了。'],
  ['吴桂芳', '', '请问低钠盐能用吗？'],
];

export function createArticles(): Article[] {
  return written.map(([title, photo, tags, creatorId, paragraphs], index) => {
    const createdTime = Date.now() - (index + 1) * 6 * day;
    // The lists show the newest first.
    const id = title === saltArticle.title ? saltArticle.eduId : 40 - index;
    const comments = remarks.slice(0, id === saltArticle.eduId ? 3 : index % 3);
    return {
      ...{ id, tenantId: 1, creatorId, title, tags, createdTime, open: 1 },
      content: contentOf(paragraphs),
      imgUrl: photoOf(photo),
      watchCount: 1286 - index * 83,
      shareCount: 64 - index * 4,
      patientLikes: 215 - index * 13,
      likedBy: new Set<number>(),
      comments: comments.map(([accountName, technicalName, content], place) => ({
        ...{ accountName, technicalName, content },
        createdTime: createdTime + (3 - place) * day,
        avatar: '',
      })),
    };
  });
}
