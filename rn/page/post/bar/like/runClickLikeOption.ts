import { runInAction } from 'mobx'
import type { PageContextValue } from '@/core/page/PageContext'
import { clickLikeOption } from '@/page/post/actions/cardActions'
import { checkOnline } from '@/page/post/actions/isOnline'
import type { ActionBarStore } from '@/page/post/bar/like/ActionBarStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { nextLike } from '@/page/record/feed/nextLike'

/** What a card store has of its post. */
interface Card {
  data: FeedItem
  actionBarStore: ActionBarStore
}

export interface LikeNews {
  liked: number
  like_cnt: number
  /** A kind was picked for it. */
  isPickLikeType: boolean
  requestLikeType: number
}

interface Callbacks {
  /** A like was given or taken back; a change of its kind alone is neither. */
  onLikeChanged?: (news: LikeNews) => void
}

/** A tap on the like of a card. The bar shows it at once. Answers false when the post cannot be liked yet. */
export function runClickLikeOption(
  { data: feed, actionBarStore: bar }: Card,
  { context }: { context: PageContextValue },
  { onLikeChanged }: Callbacks = {},
) {
  if (!checkOnline(feed)) return false

  const { liked, like_cnt, comment_cnt, share_cnt, targetLikeType: kind } = bar
  bar.setTargetLikeType(0)
  const sent = clickLikeOption({
    ...{ feed, context, liked, like_cnt, comment_cnt, share_cnt },
    like_type: kind,
    selected_like_type: kind,
  })

  const next = nextLike({ liked, like_cnt }, kind)
  runInAction(() => {
    bar.setLikeCnt(next.like_cnt)
    bar.setLiked(next.liked)
    bar.setSelectedLikeType(next.selected_like_type)
  })
  const isChangeOfKind = Boolean(liked) && kind > 0
  if (!isChangeOfKind)
    onLikeChanged?.({ liked: next.liked, like_cnt: next.like_cnt, isPickLikeType: kind > 0, requestLikeType: kind })
  // The bar itself goes back with the broadcast.
  sent.then(back => {
    if (back && Boolean(back.liked) !== Boolean(next.liked))
      onLikeChanged?.({ ...back, isPickLikeType: false, requestLikeType: 0 })
  })
  return true
}
