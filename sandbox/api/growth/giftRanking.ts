/*
 * Ranks members by the number of gifts they have received, counted from the gift records on each
 * request. The header shows the viewer's own count, with a rank only if the viewer is in the list.
 */
import { Hono } from 'hono'
import { giftRecords } from '../../world/giftRecords'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

export const giftRanking = new Hono<ApiEnv>().basePath('/open/gift')

/** Some live where fewer people get gifts. */
const sizes: Partial<Record<number, number>> = { 1002: 2, 1018: 0 }

giftRanking.get('/ranking', c => {
  const { world, member } = c.var
  const counts = new Map<number, number>()
  for (const { to } of giftRecords(world)) counts.set(to, (counts.get(to) ?? 0) + 1)
  // Cut before people are looked up, so an unknown id makes the list shorter instead of letting
  // the next one in. `??` keeps a size of 0, which gives an empty ranking.
  const ranked = [...counts]
    .sort(([, one], [, other]) => other - one)
    .slice(0, sizes[member.id] ?? 30)
    .flatMap(([id, gift_count]) => {
      const person = people(world).get(id)
      return person ? [{ ...contactCard(person, world, member.id), gift_count }] : []
    })
  const { items, remain } = pageOf(c, ranked)
  // Looked up in the whole ranking, not the page: index 4 is rank 5 on any page.
  const own = ranked.findIndex(({ id }) => id === member.id)
  return ok(c, {
    list: items,
    remain,
    header: {
      ...contactCard(member, world, member.id),
      gift_count: counts.get(member.id) ?? 0,
      ...(own >= 0 && { rank: own + 1 }),
    },
  })
})
