/** Something to read or to watch, with what doctors made of it. */
export interface AcademicItem {
  id: number;
  /**
   * Set by the maker that built the item; topics carry the same field for what they hold.
   */
  kind: 'article' | 'video';
  title: string;
  author: string;
  tags: string[];
  text: string;
  /** The accounts that like it. */
  likes: Set<number>;
  comments: { name: string; text: string }[];
}

/** A topic has items of its own or sub-topics. */
export interface AcademicTopic {
  id: number;
  kind: AcademicItem['kind'];
  name: string;
  /**
   * Both lists exist even when empty, so readers needn't test for undefined. 慢阻肺 has neither items
   * nor sub-topics.
   */
  items: AcademicItem[];
  subTopics: AcademicTopic[];
}

export interface AcademicCentre {
  /**
   * `opens` refers to the very object that stands in the topics, so a like or comment added by way
   * of a banner shows up there too.
   */
  banners: { title: string; opens: AcademicItem | AcademicTopic }[];
  entries: { name: string; opens: AcademicItem | AcademicTopic }[];
  topics: AcademicTopic[];
}

const readers = ['顾明远', '徐知行', '方怀瑾', '韩清漪', '叶疏影'];
const remarks = ['很实用，已转给科室同事。', '表格一目了然。', '建议补充老年患者的剂量。', '受益匪浅。', '期待下一期。'];

/**
 * The counter and the sets are created inside, so a second call gives the same ids and shares no
 * likes or comments with the first.
 */
export function createAcademicCentre(): AcademicCentre {
  // Articles, videos and topics draw from one counter, so an id is unique across the three kinds.
  // The first article gets 501. A new item put in between shifts the later ids, and with them the
  // likes and comments derived from them.
  let lastId = 500;
  const make =
    (kind: AcademicItem['kind']) =>
    (title: string, author: string, tags: string[], text: string): AcademicItem => {
      // Likes and comments follow from the id. For 501, 501 * 37 % 260 = 77 accounts like it, 5000
      // to 5076, and 501 % 5 = 1 reader comments, with the remark at index 1. Item 505 gets no
      // comments, as 505 % 5 = 0.
      const id = ++lastId;
      return {
        ...{ id, kind, title, author, tags, text },
        likes: new Set(Array.from({ length: (id * 37) % 260 }, (_, index) => 5000 + index)),
        comments: readers.slice(0, id % 5).map((name, index) => ({ name, text: remarks[(id + index) % remarks.length]! })),
      };
    };
  const article = make('article');
  const video = make('video');
  const topic = (kind: AcademicItem['kind'], name: string, items: AcademicItem[], subTopics: AcademicTopic[] = []): AcademicTopic => ({
    ...{ id: ++lastId, kind, name, items, subTopics },
  });

  const pressure = article('家庭血压监测：七天怎么测、怎么算', '方怀瑾 主任医师', ['高血压', '家庭监测', '患者教育'], '连续七天，早晚各测两次，每次间隔一分钟。去掉第一天的读数，其余取平均值；达到135/85 mmHg即为家庭血压升高。测量前静坐五分钟，袖带与心脏同高。');
  const statins = article('他汀相关肌肉症状的识别与处理', '杜衡之 主任医师', ['血脂管理', '用药安全'], '出现肌痛时先查肌酸激酶。升高不足四倍且症状可耐受者可继续用药并随访；超过十倍应立即停药。停药后症状消失，可换用另一种他汀从小剂量开始。');
  const heart = article('心力衰竭患者的容量管理：给门诊医生的一张清单，从体重、尿量到利尿剂调整', '韩清漪 副主任医师', ['心力衰竭', '容量管理'], '每日晨起排尿后称体重，三天内增加两公斤以上应联系医生。根据水肿、颈静脉和肺部体征调整利尿剂，调整后三至七天复查肾功能与血钾。');
  const insulin = article('基础胰岛素起始与剂量调整', '杜衡之 主任医师', ['糖尿病', '胰岛素'], '起始剂量每公斤体重0.1至0.2单位，每三天按空腹血糖调整2单位，直至达标。出现低血糖时先减少10%至20%。');
  const kidney = article('糖尿病肾病的早期筛查', '叶疏影 主任医师', ['糖尿病', '肾脏保护', '筛查'], '确诊2型糖尿病时即应检测尿白蛋白肌酐比值与估算肾小球滤过率，此后每年至少一次。两次以上异常方可确诊。');
  const reading = video('十分钟读懂动态心电图报告', '方怀瑾 主任医师', ['心电图'], '从总心搏、早搏负荷到ST段趋势，按顺序读一份动态心电图报告。');
  const rehabilitation = video('心脏康复：从病房到家庭', '尹书禾 主治医师', ['心脏康复'], '六分钟步行试验如何评估，运动处方如何制定。');
  const dizziness = video('头晕患者的床旁检查', '苏慕晴 副主任医师', ['眩晕'], '演示位置试验与复位手法，以及需要警惕的中枢性体征。');
  const diet = video('限盐饮食如何对患者讲清楚', '程知意 主任医师', ['患者教育'], '用一个啤酒瓶盖和三道家常菜，讲清每天5克盐。');

  // Arguments are evaluated first, so sub-topics get their ids before their parent: 510 to 512 for
  // these three, then 513 for 慢病管理.
  const chronic = topic('article', '慢病管理', [], [
    topic('article', '糖尿病', [insulin, kidney]),
    topic('article', '血脂异常', [statins]),
    topic('article', '慢阻肺', []),
  ]);
  const guides = topic('article', '指南速读', [pressure, heart]);
  const lectures = topic('video', '名师讲堂', [reading]);
  const skills = topic('video', '临床技能', [], [topic('video', '查体', [dizziness]), topic('video', '康复与宣教', [rehabilitation, diet])]);
  return {
    banners: [
      { title: '家庭血压监测', opens: pressure },
      { title: '动态心电图读图课', opens: reading },
    ],
    entries: [
      { name: '指南速读', opens: guides },
      { name: '名师讲堂', opens: lectures },
      { name: '心脏康复', opens: rehabilitation },
      { name: '胰岛素', opens: insulin },
    ],
    topics: [guides, lectures, chronic, skills],
  };
}
