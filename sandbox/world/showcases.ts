import type { World } from './createWorld'
import { positions } from './positions'
import { allPositions } from './recruit/ownPositions'
import { worldPart } from './worldPart'

export const demandKinds = ['FIND_TALENT', 'FIND_CUSTOMER', 'FIND_RESOURCES', 'SEEKING_FRIENDSHIP'] as const

/** What a member looks for together with others. */
export interface Demand {
  id: number
  by: number
  kind: (typeof demandKinds)[number]
  title: string
  desc: string
}

const demand = (id: number, by: number, kind: Demand['kind'], title: string, desc: string): Demand => ({
  id,
  by,
  kind,
  title,
  desc,
})

/** The newest first. */
export const demands = worldPart((): Demand[] => [
  demand(71003, 1001, 'FIND_RESOURCES', '找一间能借三天的录音棚', '播客第二季要录嘉宾访谈，安静就行，猫可以在场。'),
  demand(
    71002,
    1004,
    'FIND_CUSTOMER',
    '找想做年度品牌升级的消费品牌',
    '团队十二人，做过四个从零到一的品牌，报价透明。',
  ),
  demand(71001, 1004, 'SEEKING_FRIENDSHIP', '找同样爱爬山的乙方同行', '每月一次，路上不聊客户。'),
])

/** Positions that are open, but not shown on the profile any more, and who was asked to offer something too. */
export const showcaseMarks = worldPart(() => ({ removed: new Set<number>(), asked: new Set<number>() }))

/** Who shows none has nothing but what the job lists offer. */
export function shownPositions(world: World, member: number) {
  if (!positions(world).some(({ by }) => by === member)) return []
  return allPositions(world, member).filter(({ id }) => !showcaseMarks(world).removed.has(id))
}

/** Visitors do not see those. */
const hidden = ['closed', 'rejected']

/** The cards of a member's profile. */
export function showcaseOf(world: World, member: number, isOwner: boolean) {
  const jobs = shownPositions(world, member).filter(({ state }) => isOwner || !hidden.includes(state))
  const own = demands(world).filter(({ by }) => by === member)
  return [
    // The workbench counts the open ones, too.
    {
      type: 'job_card',
      title: jobs[0]?.title,
      count: jobs.filter(({ state }) => state === 'open').length || jobs.length,
    },
    { type: 'cooperate_card', title: own[0]?.title, count: own.length },
  ].filter(({ count }) => count > 0)
}

/** The same in one line, as lists of people have it. */
export function showcaseLine(world: World, member: number) {
  const [card] = showcaseOf(world, member, false)
  if (!card) return
  const { type: showcase_type, title, count } = card
  if (showcase_type !== 'job_card') return { showcase_type, showcase_title: title, tag_text: '找合作' }
  return { showcase_type, showcase_title: count > 1 ? `${title}等${count}个职位` : title, tag_text: '在招聘' }
}

/** A visitor who offers nothing is asked once whether to do the same. */
export function guideFor(world: World, visitor: number, member: number) {
  const [shown] = showcaseOf(world, member, false)
  const hasOwn = showcaseOf(world, visitor, true).length > 0
  return shown && !hasOwn && !showcaseMarks(world).asked.has(visitor) ? shown.type : ''
}
