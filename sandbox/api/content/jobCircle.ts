/*
 * Gives the circle of job seekers its posts and its members. Posts are narrowed by city and kind
 * of work only for a member with hunting preferences, then paged by feedPage. Members are drawn
 * from strangers to the one who asks and sent as person cards with a login tip.
 */
import { type Context, Hono } from 'hono'
import { jobCirclePaths } from '@/page/content/circle/job/jobCirclePaths'
import { friends } from '../../world/friends'
import { huntingPreferences } from '../../world/huntingPreferences'
import { people } from '../../world/people'
import { posts } from '../../world/posts/posts'
import { strangersTo } from '../../world/recommendations'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { pageOf } from '../pageOf'
import { loginTip } from '../profile/loginTip'
import { ok } from '../reply'
import { feedPage } from './feedEntries'

/** Those who look for the same kind of work. */
export const jobCircle = new Hono<ApiEnv>().basePath('/open')

/** Each kind of work is the talk of other people, and everybody finds there what they wrote themselves. */
function postsOf({ var: { world, member, params } }: Context<ApiEnv>) {
  const { city = '', lv2 = '' } = params
  // The character codes of both values are added up to pick one of three groups. City '1' and lv2
  // '2' give 49 + 50 = 99, so group 0, which holds posts whose id divides by 3, such as 51312.
  const kind = [...city, ...lv2].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3
  const isWanted = huntingPreferences(world).has(member.id) && lv2 !== ''
  return posts(world).filter(({ id, author }) => author === member.id || !isWanted || id % 3 === kind)
}

jobCircle.get(`/${jobCirclePaths.feeds}`, c =>
  ok(c, {
    ...feedPage(
      c,
      postsOf(c).map(({ id }) => ({ post: id })),
    ),
  }),
)

jobCircle.get(`/${jobCirclePaths.members}`, c => {
  const { world, member, params } = c.var
  const all = strangersTo(member.id, friends(world).get(member.id) ?? new Set())
  const hires = ({ position }: { position: string }) => /总监|经理|招聘|主管/.test(position)
  const { items, remain } = pageOf(c, params.sort === 'has_position' ? all.filter(hires) : all)
  // An id without a person is dropped after paging, so a page may be shorter than asked while
  // remain is unaffected.
  const list = items.flatMap(({ id }) => {
    const person = people(world).get(id)
    return person ? [{ id, card: { ...personCard(c, person), login_tip: loginTip(c, id, 7 * 86_400) } }] : []
  })
  return ok(c, { list, remain })
})
