/**
 * Holds the agreement texts as small pieces of HTML, built from headed clauses and looked up by
 * numeric id; the five texts share one update time.
 */
export interface Contract {
  title: string;
  content: string;
  updateTime: number;
}

/**
 * Months count from 0, so this is midnight UTC on 15 January 2026.
 */
const updateTime = Date.UTC(2026, 0, 15);

/**
 * Title and paragraphs go into the HTML unescaped, so a `<` in a text would be read as markup.
 */
const clause = (title: string, ...paragraphs: string[]) =>
  `<h3>${title}</h3>${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('')}`;

/** The texts that doctors agree to, by their ids. */
export function createContracts(): Record<string, Contract> {
  return {
    400001: {
      title: '用户协议',
      updateTime,
      content:
        clause('一、服务说明', '本平台为执业医师提供线上问诊、随访、处方等互联网诊疗服务工具。', '医师应当具备合法有效的执业资质，并对诊疗行为负责。') +
        clause('二、账号', '账号仅限本人使用，请妥善保管登录密码与短信验证码。'),
    },
    400002: {
      title: '隐私政策',
      updateTime,
      content:
        clause('一、我们收集的信息', '为完成医师认证，我们收集您的姓名、证件、执业资质信息。', '为保障账户安全，我们收集设备型号与系统版本。') +
        clause('二、信息的使用', '信息仅用于认证、诊疗服务和法律要求的留存。'),
    },
    400003: { title: '服务条款', updateTime, content: clause('提现说明', '提现前请核对银行卡信息，款项一般在三个工作日内到账。') },
    400004: { title: '账号注销须知', updateTime, content: clause('注销前请确认', '账号注销后，诊疗记录依法留存，其他信息不再恢复。') },
    400005: { title: '任务中心规则', updateTime, content: clause('任务规则', '完成平台任务可以获得积分，积分可在商城兑换礼品。') },
  };
}
