/*
 * Turns a compact table of names into a three-level tree of position categories with codes, then
 * derives two flat lists from it: the third-level entries, and the names on the way to each. Codes
 * come from places in the table, so its order is part of the data.
 */
import type { Branch } from '@/core/member/Branch'

type Groups = Record<string, string>

/**
 * Places count from 0 and codes from 01: 0 gives 01 and 9 gives 10. More than 99 siblings would
 * make a code too long.
 */
const twoDigits = (place: number) => String(place + 1).padStart(2, '0')

/**
 * Each level adds two digits to its parent's code: 技术 is 3001, its first group 后端开发 is 300101, and
 * 架构师, second in that group, is 30010102.
 */
const category = (name: string, groups: Groups, place: number): Branch => {
  const code = `30${twoDigits(place)}`
  return {
    code,
    name,
    sub: Object.entries(groups).map(([name, positions], at) => ({
      code: `${code}${twoDigits(at)}`,
      name,
      sub: positions.split('、').map((name, third) => ({ code: `${code}${twoDigits(at)}${twoDigits(third)}`, name })),
    })),
  }
}

/**
 * Add new names at the end of their level; one put in the middle shifts the codes of those after
 * it. Positions are split at 、 exactly, so another comma would join two names into one.
 */
const names: Record<string, Groups> = {
  技术: {
    后端开发: '后端工程师、架构师、数据平台工程师、全栈工程师',
    前端与移动: '前端工程师、移动端工程师、小程序开发',
    算法: '算法工程师、搜索推荐、图像识别、自然语言处理',
    测试与运维: '测试工程师、运维工程师、技术文档工程师',
    硬件: '嵌入式工程师、芯片验证工程师、工艺工程师',
  },
  产品: { 产品经理: '产品经理、数据产品经理、硬件产品经理、游戏策划', 研究: '用户研究员、行业分析师、数据分析师' },
  设计: { 视觉: '视觉设计师、原画师、品牌设计师', 交互: '交互设计师、体验设计师' },
  运营: { 内容: '内容运营、编辑、新媒体运营', 用户与活动: '用户运营、社群运营、活动策划', 门店: '店长、区域经理' },
  市场与销售: {
    市场: '品牌策划、市场推广、公关经理',
    销售: '大客户销售、渠道销售、销售总监',
    支持: '售前顾问、客户成功经理',
  },
  职能: {
    人力: '招聘专员、人力资源经理、薪酬绩效',
    财法: '财务主管、会计、法务',
    行政: '行政前台、采购、总经理助理、供应链专员',
  },
  教育与翻译: { 教育: '讲师、课程设计、教务', 翻译: '英语翻译、日语翻译、小语种翻译及本地化项目统筹' },
}

/** On three levels. Whoever has a position has one of the third. */
export const positionCategories = Object.entries(names).map(([name, groups], place) => category(name, groups, place))

/** Those of the third level, which are the usual names of positions. */
export const usualPositions = positionCategories.flatMap(({ sub = [] }) => sub.flatMap(({ sub = [] }) => sub))

/** The names on the way to each of them. */
export const positionWays = positionCategories.flatMap(({ name: lv1_name, sub = [] }) =>
  sub.flatMap(({ name: lv2_name, sub = [] }) => sub.map(({ name: lv3_name }) => ({ lv1_name, lv2_name, lv3_name }))),
)
