import { useRef, useState } from 'react'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface RowLike {
  liked: boolean
  like_cnt: number
}

const likeOf = ({ mylike, likes = 0 }: CommentRecord): RowLike => ({ liked: Boolean(mylike), like_cnt: likes })

/** The like that a row of a reducer page shows: at once, and back when it was refused. Taps in between are dropped. */
export function useRowLike(comment: CommentRecord, ask: (like: RowLike) => unknown) {
  const { mylike, likes } = comment
  const [known, setKnown] = useState({ mylike, likes })
  const [shown, showLike] = useState(() => likeOf(comment))
  const isFetchLike = useRef(false)
  // The page's store has a newer one.
  if (known.mylike !== mylike || known.likes !== likes) {
    setKnown({ mylike, likes })
    showLike(likeOf(comment))
  }

  const onLike = async () => {
    if (isFetchLike.current) return
    isFetchLike.current = true
    const liked = !shown.liked
    const like = { liked, like_cnt: Math.max(0, shown.like_cnt + (liked ? 1 : -1)) }
    showLike(like)
    try {
      await ask(like)
    } catch {
      // The page has told why.
      showLike(shown)
    } finally {
      isFetchLike.current = false
    }
  }
  return { ...shown, onLike, showLike }
}
