/*
 * Sums up the strangers around a member as blocks with a count and a few faces. Every route starts
 * from strangers, which leaves friends out and turns people into cards, and then sorts these by
 * the text in their relations.
 */
import { type Context, Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import { friends } from '../../world/friends'
import { strangersTo } from '../../world/recommendations'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { personCard } from './personCard'

/** What the blocks above the people of the network tab show. */
export const explored = new Hono<ApiEnv>().basePath('/open/contact/network_explore')

const strangers = (c: Context<ApiEnv>) =>
  strangersTo(c.var.member.id, friends(c.var.world).get(c.var.member.id) ?? new Set()).map(person =>
    personCard(c, person),
  )

const kinds = [
  { title: '同事和前同事', relation: '同事', tag: 'colleagues' },
  { title: '校友', relation: '校友', tag: 'schoolmates' },
  { title: '同行', relation: '同行', tag: 'major' },
  { title: '同乡', relation: '同乡', tag: 'hometown' },
]

explored.get('/tab', c => {
  const all = strangers(c)
  const data = kinds.flatMap(({ title, relation, tag }) => {
    // Looks for a part of the text, so 前同事 also counts under 同事. Somebody with two relations
    // stands in two blocks, and the counts may add up to more than total.
    const found = all.filter(({ relations }) => relations.includes(relation))
    if (found.length === 0) return []
    const url = `vornkelto://rct?${new URLSearchParams({ component: 'NetworkTagDetail', tag_type: tag, tag_text: title })}`
    return [{ title, desc: `${found.length}位等你认识`, avatars: found.slice(0, 3).map(({ avatar }) => avatar), url }]
  })
  return ok(c, { data, total: all.length })
})
explored.get('/cnt', c => ok(c, { cnt: strangers(c).length }))

export const waiting = new Hono<ApiEnv>().basePath('/web')

waiting.get(serverPaths.waitingColleagues, c => {
  // Compares whole entries here: "同事，校友" passes, but "前同事" does not.
  const found = strangers(c).filter(({ relations }) => relations.split('，').includes('同事'))
  const company = found[0]?.company
  // Covers both an empty result and a first colleague whose card names no company.
  if (!company) return ok(c, { total: 0 })
  return ok(c, {
    total: found.length,
    work_exp: { id: 10_013, company },
    cname: '认识他们，工作更顺手',
    avatars: found.slice(0, 5).map(({ avatar }) => avatar),
  })
})
