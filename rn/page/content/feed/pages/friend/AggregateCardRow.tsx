/*
 * Turns the style87 block of a feed item into one contact card that holds several people, or into
 * nothing if no person can be shown.
 */
import { useMemo } from 'react'
import { AggregateContactCard } from '@/page/network/card/AggregateContactCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Several friends with one piece of news. */
export default function AggregateCardRow({ feedData: { style87: block } }: { feedData: FeedItem }) {
  const cards = useMemo(() => {
    const { uids = [], cards = {}, lightdatas = {}, lightdatas_v2 = {} } = block ?? {}
    // The order is that of uids. A uid without a card is dropped: uids [1, 2] with a card only for
    // 2 give one entry.
    return uids.flatMap(uid => {
      const card = cards[uid]
      return card ? [{ ...card, lightdata: lightdatas[uid], lightdata_v2: lightdatas_v2[uid] }] : []
    })
  }, [block])
  // This return has to stay below useMemo, because hooks must run on every render.
  if (!block || cards.length === 0) return null
  const { card_type: type, title, logo: icon, button } = block
  const header = { type, title, icon, moreSchema: button?.schema, moreText: button?.text }
  return <AggregateContactCard header={header} cards={cards} page="network_friend_feed_list" from="aggregate_card" />
}
