import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, text } from '@/core/record/values'
import { review } from '@/page/person/data/useFetchCommentList'
import { interestTags } from '@/page/person/soulmateApi'
import { feedItem } from '@/page/record/feed/FeedItem'

export const swipeUserFields = {
  uid: id,
  name: text,
  avatar: text,
  avatar_large: filledText,
  company: text,
  position: text,
  city: text,
  tags: listOf(filledText),
  /** What the person writes about themselves. */
  desc: text,
  interest_tags: interestTags,
  /** The latest posts. */
  feeds: listOf(feedItem),
  friend_comments: listOf(review),
}

const swipeUser = record(swipeUserFields)

/** A person in a deck of large cards. */
export interface SwipeUser extends Shaped<typeof swipeUser> {}
