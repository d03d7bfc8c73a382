export interface Institution {
  id: string;
  name: string;
  /** The district it stands in, where a doctor has told it. */
  district?: string;
}

const names = [
  '杭州仁和医院',
  '杭州市西湖区文新街道社区卫生服务中心',
  '杭州明康中医院',
  '浙江康宁医院',
  '宁波海曙安和医院',
  '温州瓯江医院',
  '上海浦江人民医院',
  '上海静安同济康复医院',
  '南京秦淮中西医结合医院',
  '苏州姑苏仁爱医院',
  '北京朝阳安贞路医院',
  '广州越秀惠民医院',
  '深圳南山湾医院',
  '武汉江岸长江医院',
  '成都锦江华康医院',
  '西安雁塔仁济医院',
];

export const createInstitutions = (): Institution[] => names.map((name, index) => ({ id: String(10001 + index), name }));

/** Every hospital here has the same departments. */
export const departments = [
  '全科医学科',
  '心血管内科',
  '呼吸内科',
  '消化内科',
  '神经内科',
  '内分泌科',
  '肾内科',
  '血液内科',
  '风湿免疫科',
  '普通外科',
  '骨科',
  '泌尿外科',
  '神经外科',
  '妇科',
  '产科',
  '儿科',
  '皮肤科',
  '眼科',
  '耳鼻咽喉科',
  '口腔科',
  '中医内科',
  '针灸推拿科',
  '康复医学科',
  '肿瘤科',
  '精神心理科',
].map((name, index) => ({ id: `D${101 + index}`, name }));
