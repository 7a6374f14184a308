import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

/** What taps on a card do, whether it draws an item (`itemActions`) or a card store (`storeActions`). */
export interface CardActions {
  onPressCard: () => void
  onLongPressCard: () => void
  onClickLike: () => void
  onClickComment: () => void
  onClickShare: () => void
  /** Asks first. */
  onDelete: () => void
  /** A reason was chosen for which the member does not want to see the card. */
  onClickUnwillItem: (entry: UnwillEntry, toast?: string) => void
  onClickComplain: () => void
  /** A link of a text was pressed, and is about to open. */
  onPressRichTextUrl: (url: string) => void
}
