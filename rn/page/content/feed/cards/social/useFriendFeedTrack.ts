import { useState } from 'react'
import { friend_feed_track } from '@/page/content/feed/cards/social/friendFeed'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const flags = { show_feed: 'card_showed', click_feed: 'card_clicked' } as const

/**
 * Tells the server that a card was seen, and that it was opened: each once, however often the card scrolls by. Answers
 * whether this was the time.
 */
export function useFriendFeedTrack({ data }: { data: FeedItem }) {
  const [card] = useState({ card_showed: false, card_clicked: false })
  return (action: keyof typeof flags) => {
    if (card[flags[action]]) return false
    card[flags[action]] = true
    if (data.id) friend_feed_track({ action, fid: data.id })
    return true
  }
}
