/** 2 guides doctors through their practice, 3 through the app. */
type Kind = 2 | 3;

interface HelpTopic {
  id: number;
  type: Kind;
  name: string;
  questions: { id: number; title: string; reply: string }[];
}

/** The questions of each topic, with what doctors are told. */
const texts: Record<Kind, Record<string, Record<string, string>>> = {
  2: {
    首次执业准备: {
      '开始接诊前需要完成哪些步骤？': '完成执业认证、设置服务价格与排班，并在“服务设置”中开启需要的服务。',
      '认证一般需要多久？': '资料齐全时一个工作日内完成，结果会以消息通知您。',
    },
    在线问诊规范: {
      '多久内需要接诊？': '患者付费后24小时内未接诊，订单将自动取消并退款。',
      '哪些情况应建议患者线下就诊？': '首诊患者、急危重症，以及需要体格检查才能判断的情况，请引导患者到实体医疗机构就诊。',
    },
    处方开具与签名: {
      '处方多久内有效？': '处方自签名起三日内有效，逾期需重新开具。',
      '药师驳回处方怎么办？': '在“处方服务”中查看驳回理由，修改后重新签名提交。',
    },
    病历书写要求: { '病历何时需要完成？': '每次问诊结束前请完成病历，签名后不可修改。' },
    会诊与多学科协作: {
      '如何邀请外院专家？': '在“会诊管理”中发起会诊，于“意向会诊专家”选择受邀医生，最多20位。',
      '会诊意见书在哪里查看？': '发起医生填写综合意见后，会诊详情中会出现诊疗意见书。',
    },
    随访与复诊提醒: { '随访计划可以修改吗？': '未开始的随访可在“患者随访”中修改或取消。' },
    执业责任保险: { '保险覆盖哪些服务？': '覆盖您在平台上完成的问诊、处方与会诊服务。' },
    收入与提现: { '收入何时到账？': '订单完成后计入余额，提现申请三个工作日内到账。' },
  },
  3: {
    账号与登录: { '忘记密码怎么办？': '在登录页选择验证码登录，进入后可在设置中重新设置密码。' },
    消息与通知: { '收不到新消息提醒？': '请在手机设置中允许本应用发送通知。' },
    视频问诊: { '视频没有声音怎么办？': '请检查麦克风权限与静音开关，必要时重新进入诊室。' },
  },
};

/**
 * Turns the nested texts into a flat list, type 2 before type 3. Ids follow the order of the
 * texts, so a topic put in the middle shifts those behind it.
 */
export function createHelpTopics(): HelpTopic[] {
  // Runs on across both types: the eight topics of type 2 get 1 to 8, and type 3 goes on with 9.
  let id = 0;
  // The questions are numbered while id still belongs to their topic, so the second question of
  // topic 3 is 301. This leaves room for 100 questions per topic before ids overlap.
  return ([2, 3] as const).flatMap((type) =>
    Object.entries(texts[type]).map(([name, questions]) => ({
      id: ++id,
      type,
      name,
      questions: Object.entries(questions).map(([title, reply], index) => ({ id: id * 100 + index, title, reply: `<p>${reply}</p>` })),
    })),
  );
}
