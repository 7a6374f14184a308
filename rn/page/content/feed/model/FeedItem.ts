import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { postBlock } from '@/page/content/feed/model/PostBlock'

/** How many members chose one of the like kinds. */
export const likeResult = record({ type: number, name: text, icon: text, count: number }, 'type')

const actionBar = record({
  liked: number,
  like_cnt: number,
  comment_cnt: number,
  share_cnt: number,
  selected_like_type: number,
  like_results: listOf(likeResult),
  like_pings: listOf(text),
})

const fields = record({
  id,
  config: record({
    /** An app route that a tap opens in place of the detail page. */
    target: text,
    exclude_detail: flag,
    is_collected: flag,
    show_pings: listOf(text),
    click_pings: listOf(text),
  }),
  common: record({
    action_bar: actionBar,
    attitude: record({ selected_like_type: number, like_results: listOf(likeResult) }),
  }),
  style1: postBlock,
})

/** One post or card of a feed. Its content lies in the block of its card style. */
export interface FeedItem extends Shaped<typeof fields> {
  /** Made when the item first enters a list. */
  uuid?: string
  /** The client's own mark of a post that has no id yet. */
  hash?: number
  request_id?: string
  /** Its show record has been sent. */
  exposed?: boolean
}

export const feedItem: Shape<FeedItem> = fields

export interface LikeResult extends Shaped<typeof likeResult> {}
export interface ActionBarData extends Shaped<typeof actionBar> {}
