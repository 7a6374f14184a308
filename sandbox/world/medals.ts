import { worldPart } from './worldPart'

/** 0 has not been earned; 1 can be claimed, 2 is owned, 3 worn and 4 taken off. */
type Status = 0 | 1 | 2 | 3 | 4

interface Medal {
  id: number
  name: string
  desc: string
  /** How it is earned. */
  rule: string
  status: Status
  isNew: boolean
}

const groups: Record<string, readonly [name: string, rule: string, status: Status, isNew?: 'new'][]> = {
  年度纪念: [['十年同行', '注册满十年', 3]],
  创作: [
    ['初露锋芒', '发布第一条动态', 2, 'new'],
    ['妙笔生花', '发布的专栏文章被收藏 100 次', 1, 'new'],
    ['万众瞩目', '一条动态被浏览 10 万次', 0],
  ],
  人脉: [
    ['广结善缘', '好友满 100 人', 4],
    ['热心引荐', '成功引荐 3 位好友', 2],
    ['桃李天下', '与 20 位校友成为好友', 0],
    ['同行知己', '与 50 位同行成为好友', 2],
    ['一呼百应', '关注者满 1000 人', 0],
    ['有问必答', '回答被采纳 10 次', 2, 'new'],
    ['五湖四海的职场朋友', '好友遍布 20 座城市', 2, 'new'],
  ],
}

/** The medals by their group, for each member. */
const chests = worldPart(() => new Map<number, { title: string; medals: Medal[] }[]>())

function firstMedals(owner: number) {
  let id = 0
  return Object.entries(groups).map(([title, medals]) => ({
    title,
    medals: medals.map(([name, rule, status, isNew]): Medal => {
      id += 1
      // Only the sample's own member has earned any so far.
      const earned = owner === 1001 ? { status, isNew: Boolean(isNew) } : { status: 0 as const, isNew: false }
      return { id, name, rule, desc: `你在「${title}」上的努力，大家都看得见`, ...earned }
    }),
  }))
}

export function medalsOf(world: Parameters<typeof chests>[0], owner: number) {
  const known = chests(world).get(owner) ?? firstMedals(owner)
  chests(world).set(owner, known)
  return known
}

/** The medal that a member wears. */
export const wornBy = (world: Parameters<typeof chests>[0], owner: number) =>
  medalsOf(world, owner)
    .flatMap(({ medals }) => medals)
    .find(({ status }) => status === 3)
