import type { CommentRecord } from '@/page/record/comment/CommentRecord'

type Tap = (comment: CommentRecord) => void

/** What taps on a row do, to its comment and to the answers under it. */
export interface CommentTaps {
  openContact: Tap
  /** On the text. Where that is cut, `open` shows all of it. */
  onPress: (comment: CommentRecord, open?: () => void) => void
  onLongPress: Tap
  onReply: Tap
  onLike: Tap
  onShare: Tap
  /** Somebody has had the time to see what is new. */
  onRead: Tap
}
