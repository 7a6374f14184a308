/*
 * Hands a chosen menu entry to the common action and adds a callback that swaps follow and
 * unfollow in the post's menu.
 */
import { changeRecord } from '@/core/store/sharedRecord'
import { handleGossipCommonUnwillAction } from '@/page/content/gossip/actions/handleGossipCommonUnwillAction'
import type { Gossip, GossipMenuEntry } from '@/page/content/record/gossip/Gossip'

type Choice = Parameters<typeof handleGossipCommonUnwillAction>[0]

/** Does what an entry of a card's menu says. One that follows the post then offers the opposite. */
export const chooseMenuEntry = (choice: Choice) =>
  handleGossipCommonUnwillAction({
    ...choice,
    // Stands after the spread, so it replaces a followContentCallback already in choice.
    followContentCallback: () => offerOpposite(choice.gossip, choice.unWill.type),
  })

const opposites: Record<number, GossipMenuEntry> = {
  109: { type: 110, text: '取消关注该内容' },
  110: { type: 109, text: '关注该内容' },
}

function offerOpposite(gossip: Gossip, type = 0) {
  // Builds a new entry rather than changing the old one. Type 109 becomes 110 with the matching
  // text; a type without an opposite keeps its values.
  const swapped = <Entry extends GossipMenuEntry>(entry: Entry): Entry =>
    entry.type === type ? { ...entry, ...opposites[type] } : entry
  const items = gossip.unwill_v2?.items?.map(item => ({ ...swapped(item), sub_items: item.sub_items?.map(swapped) }))
  changeRecord(gossip, () => (gossip.unwill_v2 = { ...gossip.unwill_v2, items }))
}
