import { worldPart } from './worldPart'

/** Tags by which people are found, by category. */
export const aiTagCategories: Record<string, string[]> = {
  产品与设计: ['产品经理', '增长', '交互设计', '用户研究', '数据产品', '独立插画师'],
  技术: ['音频算法', '前端', '系统架构', '测试', '嵌入式'],
  生意: ['商务拓展', '供应链', '门店拓展', '影视制片', '海外渠道', '品牌策划', '找得到靠谱工厂的人'],
  兴趣: ['夜跑', '手冲咖啡', '古琴修复'],
}

/** How many match a tag. Of the others it is every third person. */
const sizes: Partial<Record<string, number>> = { 产品经理: 23, 古琴修复: 0 }

export function matching<Person extends { id: number | string }>(tag: string, people: readonly Person[]) {
  const size = sizes[tag]
  const seed = tag.charCodeAt(0) % 3
  return size === undefined ? people.filter(({ id }) => Number(id) % 3 === seed) : people.slice(0, size)
}

/** The number of each subscription, by member and tag. */
export const favoriteTags = worldPart(() => new Map([['1001 ai_tag 增长', 1]]))

/** What members look for, in their own words. */
export const demands = worldPart((): { member: number; text: string; tags: string[] }[] => [])
