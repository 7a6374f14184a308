/*
 * Draws the like, comment and share counts as a single text, where an undefined count reads 0, so
 * that the line keeps its three parts.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props {
  like_cnt?: number
  comment_cnt?: number
  share_cnt?: number
}

const { Line } = makeParts(tokens => ({
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** How much a post was answered, in one line. */
export const InteractionCounts = ({ like_cnt = 0, comment_cnt = 0, share_cnt = 0 }: Props) => (
  <Line>{`点赞${like_cnt} · 评论${comment_cnt} · 转发${share_cnt}`}</Line>
)
