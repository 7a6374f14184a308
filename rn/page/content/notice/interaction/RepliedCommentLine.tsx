/*
 * Draws the comment that a notice refers to as a small quote, two lines at most behind a border on
 * the left. It takes the comment out of the notice itself and draws nothing where there is none to
 * quote.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { NoticeCommentText } from '@/page/content/notice/interaction/NoticeCommentText'

interface Props {
  item: InteractionNotice
  /** Of the row around it. */
  contentWidth: number
  /** A liked comment is quoted as well. */
  quotesLiked?: boolean
  onPress?: () => void
}

const { Quote } = makeParts(tokens => ({
  Quote: view({ marginTop: 6, paddingLeft: 8, borderLeftWidth: 2, borderLeftColor: tokens['common-border'] }),
}))

/** The comment that was answered or liked. */
export function RepliedCommentLine({ item, contentWidth, quotesLiked, onPress }: Props) {
  const { replied_cmt, cmt, item_type } = item
  // The answered comment goes first. The notice's own comment is quoted only for item type 10 with
  // `quotesLiked` set, so a plain comment of type 1 without `replied_cmt` gives no quote.
  const quoted = replied_cmt ?? (quotesLiked && item_type === 10 ? cmt : undefined)
  if (!quoted) return null
  return (
    <Quote>
      <NoticeCommentText
        comment={quoted}
        name={quoted.user?.username}
        numberOfLines={2}
        fontSize={12}
        textColor="#AFB1BC"
        style={{ maxWidth: contentWidth - 8 }}
        onPress={onPress}
      />
    </Quote>
  )
}
