import { worldPart } from './worldPart'

/** Tags by which people are found, by category. */
export const aiTagCategories: Record<string, string[]> = {
  产品与设计: ['产品经理', '增长', '交互设计', '用户研究', '数据产品', '独立插画师'],
  技术: ['音频算法', '前端', '系统架构', '测试', '嵌入式'],
  生意: ['商务拓展', '供应链', '门店拓展', '影视制片', '海外渠道', '品牌策划', '找得到靠谱工厂的人'],
  兴趣: ['夜跑', '手冲咖啡', '古琴修复'],
}

/** Whose work belongs to a tag that is not part of its name. */
const workOf: Partial<Record<string, RegExp>> = {
  产品经理: /产品/,
  增长: /增长|运营/,
  独立插画师: /插画|原画|视觉/,
  音频算法: /算法/,
  系统架构: /架构|系统|主程/,
  测试: /测试|质量|验证/,
  商务拓展: /商务|销售|客户|拓展/,
  供应链: /供应链|采购|买手|仓储|运输/,
  门店拓展: /门店|店长|区域/,
  影视制片: /制片|录音|摄影/,
  海外渠道: /海外|渠道|译/,
  找得到靠谱工厂的人: /工艺|厂务|质量|采购/,
}
/** One likes them whatever one does. */
const hobbies = ['夜跑', '手冲咖啡']

export function matching<Person extends { id?: number | string; position?: string }>(
  tag: string,
  people: readonly Person[],
) {
  if (hobbies.includes(tag)) return people.filter(({ id }) => Number(id) % 3 === tag.length % 3)
  const words = workOf[tag]
  return people.filter(({ position = '' }) => (words ? words.test(position) : position.includes(tag)))
}

/** The number of each subscription, by member and tag. */
export const favoriteTags = worldPart(() => new Map([['1001 ai_tag 增长', 1]]))

/** What members look for, in their own words. */
export const demands = worldPart((): { member: number; text: string; tags: string[] }[] => [])
