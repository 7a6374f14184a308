import type { ComponentProps } from 'react'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { CommentSummaryText } from '@/page/content/comment/text/CommentSummaryText'
import type { NoticeComment } from '@/page/content/notice/interaction/InteractionNotice'

interface Props extends NonNullable<ComponentProps<typeof CommentSummaryText>['richTextProps']> {
  comment: NoticeComment
  name?: string
}

/** A comment in a notice. The notice leads to it, so nothing in it leads elsewhere. */
export const NoticeCommentText = ({ comment, name, ...richTextProps }: Props) => (
  <CommentSummaryText
    businessData={{ name, text: plainRunText(comment.text), staticImages: comment.images }}
    richTextProps={richTextProps}
  />
)
