/*
 * Decides whether a new member still sees the guide, and picks the people it shows. Progress and
 * the number of shows are kept per member in the world, and stateOf derives the reply from both.
 * The people come from the strangers, split into colleagues, schoolmates and the rest.
 */
import { type Context, Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import { friendRequests } from '../../world/friendRequests'
import { friends } from '../../world/friends'
import { guideProgress, guideShows } from '../../world/guideProgress'
import { strangersTo } from '../../world/recommendations'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { personCard } from './personCard'
import { relationsTo } from './relationsTo'

/** The guide that stands in the place of the network until a new member has friends. */
export const networkGuide = new Hono<ApiEnv>().basePath('/web')

const mostShows = 30

function stateOf({ var: { world, member } }: Context<ApiEnv>) {
  const progress_rate = guideProgress(world).get(member.id) ?? 70
  // Either limit ends the guide. The 30th show still leaves it on, the 31st turns it off.
  const isOver = progress_rate >= 98 || (guideShows(world).get(member.id) ?? 0) > mostShows
  return { progress_rate, show_guide: Number(!isOver), user_type: 1 }
}

networkGuide.get(serverPaths.guideState, c => ok(c, stateOf(c)))

networkGuide.get(serverPaths.guideShown, c => {
  const { world, member } = c.var
  // Counts first, so that the state sent back already includes this show.
  guideShows(world).set(member.id, (guideShows(world).get(member.id) ?? 0) + 1)
  return ok(c, stateOf(c))
})

networkGuide.get(serverPaths.guideProgress, c => {
  const { world, member, params } = c.var
  // The parameter is a step, not a total: a first request with 15 stores 70 + 15 = 85. The sum is
  // capped at 100 below.
  const progress = stateOf(c).progress_rate + Number(params.progress_rate)
  guideProgress(world).set(member.id, Math.min(100, progress))
  return ok(c)
})

export const guidePeople = new Hono<ApiEnv>().basePath('/open/contact/recommend/v5')

const groups: Record<string, { title: string; relation: string } | undefined> = {
  colleagues: { title: '你的同事', relation: '同事' },
  schoolmates: { title: '你的校友', relation: '校友' },
}

guidePeople.get('/get_guide_remmend_users', c => {
  const { world, member, params } = c.var
  const known = friends(world).get(member.id) ?? new Set()
  // The first group that fits wins, so somebody who is both colleague and schoolmate counts as a
  // colleague.
  const relationOf = (person: Parameters<typeof relationsTo>[2]) =>
    Object.values(groups).find(group =>
      relationsTo(world, member, person).some(text => text.includes(group?.relation ?? '')),
    )
  const group = groups[params.rec_type ?? '']
  // An unknown rec_type leaves group undefined, which equals relationOf for people in neither
  // group; that is how the rest are found. People who already have a request from the member are
  // left out.
  const found = strangersTo(member.id, known).filter(
    person => !friendRequests(world).has(`${member.id} ${person.id}`) && relationOf(person) === group,
  )
  return ok(c, { title: group?.title ?? '新来的朋友', users: found.slice(0, 8).map(person => personCard(c, person)) })
})
