import { chosenNames, offeredNames, readChosenNames, readNames } from '@/page/content/comment/identity/storedNames'
import {
  beginWithSaved,
  chooseSaved,
  getDefaultName,
  isForRealNames,
  onlyRealNames,
  orRealName,
} from '@/page/content/comment/userNames'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

const readBoth = (offered: string, chosen: string) => Promise.all([readNames(offered), readChosenNames(chosen)])

/** Under an article everybody writes under the real name. */
export const loadArticleUserNames = async () => onlyRealNames(await readNames(offeredNames.feed))

interface FeedRules {
  feed?: FeedItem
  /** A column, or a page that is not the post's own. */
  startsWithRealName?: boolean
}

/** The author wants real names only: other ones can be chosen, but none is remembered. */
export const allowsRealNameOnly = (feed?: FeedItem) => feed?.config?.comment_support_type === 1

/** Whom the member may comment as under a post, with the one who is chosen. */
export async function loadFeedUserNames({ feed, startsWithRealName }: FeedRules) {
  const [offered, saved] = await readBoth(offeredNames.feed, chosenNames.feed)
  if (feed?.style1?.is_company_complaint) return onlyRealNames(offered)
  const isFree = !startsWithRealName && !allowsRealNameOnly(feed)
  return orRealName(chooseSaved(offered, isFree ? getDefaultName(saved) : undefined))
}

/** The same for an anonymous post. */
export async function loadGossipUserNames(post: Gossip = {}) {
  const [offered, saved] = await readBoth(offeredNames[namesOf(post)], chosenNames.gossip)
  if (isForRealNames({ main: post })) return onlyRealNames(offered)
  return beginWithSaved(offered, saved)
}

function namesOf({ gossip_category, from_combo_circle, combo_circle_type }: Gossip) {
  if (combo_circle_type === 'intern') return 'internCircle'
  if (from_combo_circle) return 'comboCircle'
  return gossip_category === 1 ? 'circle' : 'gossip'
}
