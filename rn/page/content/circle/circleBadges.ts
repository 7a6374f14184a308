import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import { record } from '@/core/record/record'
import { asItCame, listOf } from '@/core/record/values'

type Id = number | string

/** What waits in the circles of the host's tab: a `type`, and under the number of each circle how many posts are new. */
export type CircleBadge = Record<string, unknown> & { type?: unknown }

const badges = record({
  badge: record({ badges: record({ item_700: record({ items: listOf(record({ type: asItCame<unknown>() })) }) }) }),
})

/** Nothing from a host that counts none, does not answer, or says it in a way that nobody can read. */
export async function readCircleBadges(react_id: string): Promise<readonly CircleBadge[]> {
  const told = await readHostJson({ badge: { badges: {} } }, KeltoNative.getBadges, react_id)
  return badges(told)?.badge?.badges?.item_700?.items ?? []
}

export const countOf = (badge: CircleBadge, circle: Id = '') => Number(badge[circle]) || 0

/** The kinds of circle whose badges the host can take away. */
export const comboCircleBadge = 8
export const companyCircleBadge = 9

/** The member has seen what is new in the circle. */
export const clearCircleBadge = (type: Id = '', circle: Id = '') =>
  openSchema('', `vornkelto://clearbadge?badges_type=${type}&circle_id=${circle}&badges_uptime=${Date.now()}`)

export async function checkHasCircleBadge(react_id: string, _type?: Id, circle?: Id) {
  const found = await readCircleBadges(react_id)
  return found.some(badge => countOf(badge, circle) > 0)
}
