/*
 * Holds a fixed list of 33 people with ids 1101 to 1133, built row by row through one helper that
 * fills in a city, a school and an empty list of friends. A row's last argument replaces these
 * defaults or adds optional fields. A few shared constants give several rows exactly the same
 * former company, school or home town.
 */
import type { Person } from './people'

/** Somebody whom the usual member does not know yet. */
export interface NewPerson extends Person {
  /** Friends among the people of the sample. */
  knows: number[]
  /** As it is registered. */
  formerCompany?: string
  hometown?: { ht_province: string; ht_city: string }
}

/**
 * Leaves out what the helper takes by position, so that a row cannot state such a field twice.
 */
type Rest = Partial<Omit<NewPerson, 'id' | 'name' | 'gender' | 'position' | 'company'>>

/**
 * Taken by id % 5: 1102 gets the third, 1105 the first. Adding or moving a school therefore
 * changes that of everybody whose row names none.
 */
const schools = ['东滩大学', '珞南大学', '淮海财经学院', '岭南统计学院', '庐阳科技大学']

/**
 * The rest is spread last, so what a row states wins over the defaults. The company has no
 * default: whoever has none must say undefined. The empty knows is a new array on each call and is
 * not shared between people.
 */
const met = (
  id: number,
  name: string,
  gender: Person['gender'],
  company: number | undefined,
  position: string,
  rest: Rest = {},
): NewPerson => ({
  id,
  name,
  gender,
  company,
  position,
  city: '杭州',
  school: schools[id % schools.length] ?? '',
  knows: [],
  ...rest,
})

const formerCompany = '杭州慢递网络有限公司'
/**
 * Not one of the schools above, so only rows that name it have it, never somebody by default.
 */
const school = '临江理工大学'
/**
 * The three rows that use it hold this same object, so a change through one of them would show in
 * all.
 */
const shaoxing = { ht_province: '浙江', ht_city: '绍兴' }

/**
 * The ids also choose the default school, so giving somebody another number can change the school
 * as well.
 */
export const newPeople: NewPerson[] = [
  met(1101, '季云舒', 'female', 302, '增长产品经理', { knows: [1008, 1009, 1010], school }),
  // Known by another text than the number.
  met(1102, '裴照', 'male', 302, '音频算法工程师', { knows: [1009, 1004] }),
  met(1103, '简宁', 'female', 302, '测试工程师', { knows: [1008, 1004] }),
  met(1104, '司徒文澜', 'male', 302, '商务拓展总监', { knows: [1010, 1004], formerCompany }),
  met(1105, '倪小鱼', 'female', 302, '内容运营', { knows: [1004] }),

  met(1106, '范書平', 'male', 304, '产品总监', { knows: [1016, 1005, 1004], formerCompany }),
  met(1107, '柳依然', 'female', 309, '用户增长负责人', { knows: [1004], formerCompany, city: '广州' }),
  met(1108, '骆西', 'male', 305, '高级产品经理', { knows: [1039, 1004], formerCompany, city: '深圳' }),

  met(1109, '欧阳映雪', 'female', 301, '数据分析总监', { knows: [1005, 1004], school, city: '北京' }),
  met(1110, '蒋一苇', 'male', 311, '系统工程师', { knows: [1004], school, city: '合肥' }),
  met(1111, '温故', 'male', 310, '品牌策划', { knows: [1016, 1005, 1040, 1004], school, city: '上海' }),
  met(1112, '白露', 'female', undefined, '独立摄影师', { school, motto: '拍人，也拍没有人的地方。' }),
  met(1113, '祝英男', 'female', 306, '质量经理', { knows: [1004], school, city: '苏州' }),
  met(1114, '黎昕', 'male', 307, '供应链产品经理', { knows: [1025, 1004], school, city: '武汉' }),

  met(1115, '沈家门', 'male', 312, '门店拓展经理', { knows: [1004], hometown: shaoxing, city: '长沙' }),
  met(1116, '鲁敏之', 'female', 308, '语文课程主编', { knows: [1040, 1004], hometown: shaoxing, city: '北京' }),
  met(1117, '章乃器', 'male', 303, '原料采购', { knows: [1004], hometown: shaoxing, city: '成都' }),

  met(1118, '丁一', 'male', 309, '产品经理', { knows: [1040, 1005, 1004], city: '广州' }),
  met(1119, '孟知微', 'female', 304, '出行产品经理', { knows: [1016, 1004], city: '上海' }),
  met(1120, '谷雨', 'female', 305, '支付产品经理', { knows: [1004], city: '深圳' }),
  met(1121, '左思远', 'male', 301, '平台产品经理', { knows: [1005, 1004], city: '北京' }),
  met(1122, '叶赫那拉·苏日娜其其格·阿拉坦琪琪格玛', 'female', 306, '医学影像产品经理兼东南亚区域市场与渠道合作负责人', {
    knows: [1039, 1004],
    city: '苏州',
  }),

  met(1123, '任时光', 'male', 310, '影视制片人', { knows: [1039, 1004], city: '上海' }),
  met(1124, '于归', 'female', undefined, '独立插画师', { knows: [1039, 1040], motto: '接稿，周末也接。' }),
  met(1125, '石磊', 'male', 311, '招聘经理', { knows: [1004], city: '合肥' }),
  met(1126, '艾米', 'female', undefined, '正在看新机会', { city: '上海' }),
  met(1127, '钱多多', 'male', undefined, '理财顾问', { city: '深圳' }),
  met(1128, '苔藓出行校园招聘', 'female', 304, '官方账号', { city: '上海' }),
  met(1129, '甘棠', 'female', 312, '生鲜买手', { city: '长沙' }),
  met(1130, '尹正声', 'male', 308, '录音师', { knows: [1040], city: '北京' }),
  met(1131, '卓玛', 'female', 303, '门店设计师', { city: '成都' }),
  met(1132, '车向南', 'male', 307, '干线运输经理', { city: '武汉' }),
  met(1133, '凌霄', 'female', undefined, '猎头顾问', { employer: '白塔人才', city: '上海' }),
]
