import { currentPage } from '@/core/page/currentPage'
import { getJson, saveJson } from '@/core/storage/hostStorage'
import { isTimed } from '@/page/content/anonymous/detail/limited/limitedVisibleStatus'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** What is kept of a member's visit to a post that shows for a short time. */
type Visit = { state: 'running'; deadline: number } | { state: 'consumed' }

const usualSeconds = 60

/** Members who share a phone each have a visit of their own. */
export const getLimitedVisibleDeadlineStorageKey = ({ id }: Gossip) =>
  `limited_visible_${currentPage.auth_info.u ?? ''}_${id}`

export const endVisit = (post: Gossip) =>
  saveJson(getLimitedVisibleDeadlineStorageKey(post), { state: 'consumed' } satisfies Visit)

/** How many milliseconds the member may still read the post. The first visit begins to count them. */
export async function readingTimeLeft(post: Gossip) {
  if (!isTimed(post)) return Number.POSITIVE_INFINITY
  const key = getLimitedVisibleDeadlineStorageKey(post)
  const visit = await getJson<Visit>(key)
  if (visit?.state === 'consumed') return 0
  const left = (post.burn_after_read_info?.remain_seconds ?? usualSeconds) * 1000
  // Setting the phone's clock back gives nobody more time than the server does.
  if (visit) return Math.min(left, visit.deadline - Date.now())
  saveJson(key, { state: 'running', deadline: Date.now() + left } satisfies Visit)
  return left
}
