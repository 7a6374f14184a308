import { BroadcastEvent_BadgeCallback, BroadcastEvent_BadgeChange } from '@/core/events/eventNames'
import { hostEventOf } from '@/core/events/hostEventOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'

const item = record({ count: number, text, icon_list: listOf(text) })

/** The host counts for all of its tabs. This one has a group of its own. */
const badgeData = record({ badge: record({ badges: record({ item_703: record({ items: listOf(item) }) }) }) })

export interface BadgeData extends Shaped<typeof badgeData> {}

type Listener = (badge: BadgeData) => void

const changed = hostEventOf(BroadcastEvent_BadgeChange, badgeData)
const toldAgain = hostEventOf(BroadcastEvent_BadgeCallback, badgeData)

/** What waits for the member among friends. Undefined where the host tells of other counts alone. */
export const friendNewsOf = ({ badge }: BadgeData) =>
  badge && (badge.badges?.item_703?.items ?? []).filter(({ count }) => count)

/** How many posts of friends are new, as the host knows it. */
export const FriendFeedBadgeService = {
  /** Calls back once. A count of -1 is a dot. */
  async checkAndLogFriendFeedBadge(react_id: string, answer: (hasBadge: boolean, count: number) => void) {
    const told = await readHostJson({ badge: { badges: {} } }, KeltoNative.getBadges, react_id)
    const counts = (friendNewsOf(badgeData(told) ?? {}) ?? []).map(({ count = 0 }) => count)
    const sum = counts.reduce((all, count) => all + Math.max(0, count), 0)
    const count = sum || (counts.length > 0 ? -1 : 0)
    ping('network_v7_friend_feed_badge_track', { action: 'check', count })
    answer(count !== 0, count)
  },

  /** The member sees what is new: the host counts anew. */
  markSeen: () => sendNativeBroadcast('update_opportunity_badge', '{}'),

  syncBadgeInfo: () => KeltoNative.syncBadgeModel?.(),

  addBadgeChangeListener: (hear: Listener) => ({ remove: changed.hear(hear) }),
  addBadgeCallbackListener: (hear: Listener) => ({ remove: toldAgain.hear(hear) }),
}
