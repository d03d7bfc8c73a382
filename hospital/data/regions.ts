/**
 * Turns a nested table of provinces, cities and districts into one flat list in which each region
 * points to its parent by id, and checks whether three codes form a path through it.
 * `createRegions` numbers the names level by level and puts each region right before its own
 * children. Ids rather than names tell regions apart, since 长安区 and 和平区 occur under two cities
 * each.
 */
export interface Region {
  id: string;
  name: string;
  parent: string;
}

const country = 'nation_CHN';

/** Provinces with some of their cities and those cities' districts. */
const provinces: Record<string, Record<string, string>> = {
  北京市: { 北京市: '东城区 西城区 朝阳区 丰台区 石景山区 海淀区 门头沟区 房山区 通州区 顺义区 昌平区 大兴区 怀柔区 平谷区 密云区 延庆区' },
  天津市: { 天津市: '和平区 河东区 河西区 南开区 河北区 红桥区 东丽区 西青区 津南区 北辰区 武清区 滨海新区' },
  河北省: {
    石家庄市: '长安区 桥西区 新华区 裕华区 藁城区 鹿泉区 正定县',
    唐山市: '路南区 路北区 古冶区 开平区 丰南区 丰润区 曹妃甸区',
    保定市: '竞秀区 莲池区 满城区 清苑区 徐水区 涿州市',
  },
  辽宁省: {
    沈阳市: '和平区 沈河区 大东区 皇姑区 铁西区 浑南区 沈北新区',
    大连市: '中山区 西岗区 沙河口区 甘井子区 旅顺口区 金州区',
  },
  上海市: { 上海市: '黄浦区 徐汇区 长宁区 静安区 普陀区 虹口区 杨浦区 闵行区 宝山区 嘉定区 浦东新区 金山区 松江区 青浦区 奉贤区 崇明区' },
  江苏省: {
    南京市: '玄武区 秦淮区 建邺区 鼓楼区 浦口区 栖霞区 雨花台区 江宁区 六合区 溧水区 高淳区',
    无锡市: '锡山区 惠山区 滨湖区 梁溪区 新吴区 江阴市 宜兴市',
    苏州市: '虎丘区 吴中区 相城区 姑苏区 吴江区 常熟市 张家港市 昆山市 太仓市',
  },
  浙江省: {
    杭州市: '上城区 拱墅区 西湖区 滨江区 萧山区 余杭区 临平区 钱塘区 富阳区 临安区 桐庐县 淳安县 建德市',
    宁波市: '海曙区 江北区 北仑区 镇海区 鄞州区 奉化区 象山县 宁海县 余姚市 慈溪市',
    温州市: '鹿城区 龙湾区 瓯海区 洞头区 永嘉县 平阳县 瑞安市 乐清市',
    嘉兴市: '南湖区 秀洲区 嘉善县 海盐县 海宁市 平湖市 桐乡市',
    绍兴市: '越城区 柯桥区 上虞区 新昌县 诸暨市 嵊州市',
  },
  山东省: {
    济南市: '历下区 市中区 槐荫区 天桥区 历城区 长清区 章丘区',
    青岛市: '市南区 市北区 黄岛区 崂山区 李沧区 城阳区 即墨区',
  },
  湖北省: {
    武汉市: '江岸区 江汉区 硚口区 汉阳区 武昌区 青山区 洪山区 东西湖区 江夏区 黄陂区',
    宜昌市: '西陵区 伍家岗区 点军区 猇亭区 夷陵区 宜都市',
  },
  广东省: {
    广州市: '荔湾区 越秀区 海珠区 天河区 白云区 黄埔区 番禺区 花都区 南沙区 从化区 增城区',
    深圳市: '罗湖区 福田区 南山区 宝安区 龙岗区 盐田区 龙华区 坪山区 光明区',
    佛山市: '禅城区 南海区 顺德区 三水区 高明区',
  },
  四川省: {
    成都市: '锦江区 青羊区 金牛区 武侯区 成华区 龙泉驿区 青白江区 新都区 温江区 双流区 郫都区',
    绵阳市: '涪城区 游仙区 安州区 江油市',
  },
  陕西省: { 西安市: '新城区 碑林区 莲湖区 灞桥区 未央区 雁塔区 阎良区 临潼区 长安区' },
};

/**
 * Each level adds two digits to the parent's id: 浙江省 is region_17, 杭州市 region_1711 and 西湖区
 * region_171113. Starting at 11 keeps them two digits for up to 89 names. Ids follow the order of
 * the table, so a name put in the middle shifts those after it.
 */
const numbered = (parent: string, names: string[]): Region[] =>
  names.map((name, index) => ({ id: `${parent === country ? 'region_' : parent}${String(index + 11)}`, name, parent }));

export function createRegions(): Region[] {
  return numbered(country, Object.keys(provinces)).flatMap((province) => {
    const cities = provinces[province.name]!;
    return [
      province,
      ...numbered(province.id, Object.keys(cities)).flatMap((city) => [city, ...numbered(city.id, cities[city.name]!.split(' '))]),
    ];
  });
}

/** Whether these codes name a district of a city of that province. */
export function isPath(regions: Region[], province: unknown, city: unknown, district: unknown): boolean {
  const parentOf = (code: unknown) => regions.find(({ id }) => id === code)?.parent;
  // The last comparison also refuses missing codes: with all three undefined the first two hold,
  // undefined being equal to undefined, but an unknown province has no parent.
  return parentOf(district) === city && parentOf(city) === province && parentOf(province) === country;
}
