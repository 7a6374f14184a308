import { differenceBy } from 'es-toolkit'
import { FLOW_GUIDE_INSERT_AFTER_COMMENT_COUNT } from '@/page/content/comment/guide/aiGuidePosition'
import { buildCommentSection } from '@/page/content/comment/rules/commentSection'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** What stands between comments. */
const extraRows = {
  topGuide: { row: 'top guide' },
  flowGuide: { row: 'flow guide' },
  foldEntry: { row: 'fold entry' },
} as const

type ExtraRow = (typeof extraRows)[keyof typeof extraRows]
export type DetailRow = CommentRecord | ExtraRow

const extra = new Set<DetailRow>(Object.values(extraRows))

export const isComment = (row: DetailRow): row is CommentRecord => !extra.has(row)
const isWritten = (row: DetailRow) => isComment(row) && !row.newAdStyle
export const keyOfRow = (row: DetailRow) => (isComment(row) ? String(row.id) : row.row)

/** The rows below the post: comments with ready-made ones among them, and at the end those that are folded away. */
export function detailRows(
  { guideComments, flowGuideComments }: Pick<DetailCommentingStore, 'guideComments' | 'flowGuideComments'>,
  comments: Pick<DetailCommentStore, 'commentList' | 'more' | 'hasFoldComment' | 'foldExpanded' | 'foldedCommentList'>,
) {
  const { commentList, more, hasFoldComment, foldExpanded, foldedCommentList } = comments
  const { topGuide, flowGuide, foldEntry } = extraRows
  // One that is folded away may stand above already.
  const folded = foldExpanded ? differenceBy(foldedCommentList, commentList, keyOfRow) : []
  return buildCommentSection<DetailRow>({
    comments: commentList,
    isComment: isWritten,
    slots: [
      ...(guideComments.length > 0 ? [{ row: topGuide, afterCommentCount: 0 }] : []),
      ...(flowGuideComments.length > 0
        ? [{ row: flowGuide, afterCommentCount: FLOW_GUIDE_INSERT_AFTER_COMMENT_COUNT }]
        : []),
    ],
    trailingRows: hasFoldComment && !more ? [foldEntry, ...folded] : [],
  })
}

/** Whether the ready-made comments stand between others, and not after the last. */
export const hasCommentBelowGuides = (rows: readonly DetailRow[]) =>
  rows.slice(rows.indexOf(extraRows.flowGuide) + 1).some(isWritten)
