import type { ThemeTokens } from '@/core/theme/Theme'
import { authorLine } from '@/page/content/comment/text/authorRuns'
import { answerText, commentText } from '@/page/content/comment/text/commentRuns'
import type { CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'

type TextOf = (comment: CommentRecord, tokens: ThemeTokens) => string

/** What differs between the comments of posts and those of anonymous posts. */
export interface CommentLook {
  text: TextOf
  answerText: TextOf
  /** Stands under the author's name. */
  authorLine: (author: CommentUser, tokens: ThemeTokens) => string
  /** That line may not fill the row. */
  isLineShort?: (author: CommentUser) => boolean
  /** Authors bear a mark of what is verified, not their level as members. */
  showsVerified?: boolean
  /** What the grey labels stand on, unless it is their usual ground. */
  labelGround?: keyof ThemeTokens
  /** The page does not tell which comment came first. */
  hidesFirst?: boolean
  /** A word to answer with stands in the place of the icons. */
  hasNoIcons?: boolean
  /** Stands beside the thumb as long as nobody has tapped it. */
  likeWord?: string
  /** Links lead to anybody, not only to members whom the comment names with their token. */
  hasFreeLinks?: boolean
}

/** Of the comments under a post. */
export const feedLook: CommentLook = {
  text: commentText,
  answerText,
  authorLine,
  isLineShort: ({ is_anony }) => Boolean(is_anony),
}

/** On pages that show comments alone, they are written like answers. */
export const feedPageLook: CommentLook = { ...feedLook, text: answerText, hasFreeLinks: true }
export const plainPageLook: CommentLook = { ...feedPageLook, hasNoIcons: true }
