import { useState } from 'react'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'

/** A comment's like as the reader left it, until the record itself says something new. */
export function useShownLike({ mylike, likes: like_cnt = 0 }: CommentRecord) {
  const liked = mylike ? 1 : 0
  const [known, setKnown] = useState({ liked, like_cnt })
  const [shown, showLike] = useState(known)
  if (liked !== known.liked || like_cnt !== known.like_cnt) {
    setKnown({ liked, like_cnt })
    showLike({ liked, like_cnt })
  }
  return [shown, showLike] as const
}
