import { useEffect } from 'react'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import type { Broadcast } from '@/core/events/broadcastOf'
import { answerActionChanged, askingActionChanged } from '@/page/content/gossip/askingBroadcasts'
import { contentVoted, feedActionChanged, feedCollected, feedCommentChanged } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import { type OnGossipMenu, onGossipMenu } from '@/page/post/actions/onGossipMenu'
import { themeFollowed } from '@/page/post/blocks/text/ThemeTagStore'

type Hears<Event> = Event extends Broadcast<infer Data> ? (data: Data) => void : never

/** A card store, as far as it follows what other pages do. It looks by itself whether that is about its own post. */
export interface CardListener {
  onFeedActionChanged: Hears<typeof feedActionChanged>
  onFeedCollected: Hears<typeof feedCollected>
  onCommentChanged: Hears<typeof feedCommentChanged>
  onNetWrokFeedActionChanged?: Hears<typeof contentVoted>
  onThemeFollowed?: Hears<typeof themeFollowed>
  onGossipActionChanged?: Hears<typeof gossipActionChanged>
  onGossipMenu?: OnGossipMenu
  onAskingChanged?: Hears<typeof askingActionChanged>
  onAnswerChanged?: Hears<typeof answerActionChanged>
}

/** An anonymous post has news of its own: what is told of posts may be about another one that has its number. */
export const followsPosts = (card: CardListener) => !card.onGossipActionChanged

/**
 * What other pages do to the posts of these card stores. A list has it once for all of its cards, so that those out of
 * sight follow too: `cardNews(() => this.feeds)`, then `listen()`, or `take(payload)` where its page hears for it.
 */
export function cardNews(cards: () => readonly CardListener[]) {
  const tell = (act: (card: CardListener) => void) => cards().forEach(act)
  const tellPosts = (act: (card: CardListener) => void) => cards().filter(followsPosts).forEach(act)
  return broadcastHandlers(
    on(feedActionChanged, change => tellPosts(card => card.onFeedActionChanged(change))),
    on(feedCollected, change => tellPosts(card => card.onFeedCollected(change))),
    on(feedCommentChanged, change => tellPosts(card => card.onCommentChanged(change))),
    on(contentVoted, change => tell(card => card.onNetWrokFeedActionChanged?.(change))),
    on(themeFollowed, change => tell(card => card.onThemeFollowed?.(change))),
    on(gossipActionChanged, change => tell(card => card.onGossipActionChanged?.(change))),
    ...onGossipMenu((...change) => tell(card => card.onGossipMenu?.(...change))),
    on(askingActionChanged, change => tell(card => card.onAskingChanged?.(change))),
    on(answerActionChanged, change => tell(card => card.onAnswerChanged?.(change))),
    on(gossipUpdated, ({ id, ...post }) => {
      if (id !== undefined) tell(card => card.onGossipActionChanged?.({ id, ...post }))
    }),
  )
}

/** For a card whose store is in no list: it hears for itself. */
export const useCardNews = (card: CardListener) => useEffect(() => cardNews(() => [card]).listen(), [card])
