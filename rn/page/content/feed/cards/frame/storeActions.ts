/*
 * Binds the taps on a card to its card store, filling in the page context and the card's place in
 * the list. Pressing the card, its comment button or a comment goes through a debounce that runs
 * at the first call, so repeats less than 250 ms apart are dropped. That debounce lives in the
 * returned functions: made anew between two taps, they would let the second one through.
 */
import { debounce } from 'es-toolkit'
import type { PageContextValue } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { CardActions } from '@/page/content/feed/cards/frame/CardActions'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { openComplainPage } from '@/page/post/actions/cardActions'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

interface StoreCard {
  context: PageContextValue
  dataStore: FeedCardStore
  /**
   * Read once, when the actions are made. A card that moves in its list needs new actions, or its
   * taps report the old place.
   */
  idx: number
}

interface StoreActions extends CardActions {
  sendQuickComment: (text: string) => void
  onClickCommentItem: (comment: CommentRecord) => void
}

/** A double tap opens one page. */
const once = <Args extends unknown[]>(open: (...args: Args) => void) => debounce(open, 250, { edges: ['leading'] })

/** What taps on a card do that draws a card store: the store does it. Make them once for each card. */
export const storeActions = ({ context, dataStore, idx }: StoreCard): StoreActions => ({
  onPressCard: once(() => dataStore.onPressCard({ context, position: idx })),
  onLongPressCard: () => dataStore.onLongPressCard({ context }),
  onClickLike: () => dataStore.onClickLikeOption({ context, idx }),
  onClickComment: once(() => dataStore.onClickCommentOption({ context, idx })),
  onClickShare: () => dataStore.onClickShareOption({ context, idx }),
  onDelete: () => dataStore.onDelete({ context }),
  onClickUnwillItem: (entry, toast) => dataStore.onClickUnwillItem(entry, toast),
  onClickComplain: () => openComplainPage(context.react_id, dataStore.data.id),
  // The store has no part in this one: the tap is only logged here, with its address.
  onPressRichTextUrl: url =>
    logV2(context, EVENT_NAMES.FEED_CLICK, { area: FeedClickArea.content_url, rich_text_url: url }),
  sendQuickComment: text => dataStore.sendQuickComment({ context, text }),
  onClickCommentItem: once(comment => dataStore.onClickCommentItem({ context, comment, position: idx })),
})
