import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import { gossipAuthorLine } from '@/page/content/comment/text/authorRuns'
import { gossipAnswerText, gossipCommentText, gossipPageText } from '@/page/content/comment/text/gossipCommentRuns'

/** Of the comments under an anonymous post. */
export const gossipLook: CommentLook = {
  text: gossipCommentText,
  answerText: gossipAnswerText,
  authorLine: (author, tokens) => gossipAuthorLine(author, tokens['common-secondary']),
  isLineShort: () => true,
  showsVerified: true,
  labelGround: 'bg-page',
}

/** On the page of all comments nobody has a title of their own choice. */
export const gossipPanelLook: CommentLook = {
  ...gossipLook,
  authorLine: (author, tokens) => (author.custom_title ? '' : gossipLook.authorLine(author, tokens)),
  labelGround: undefined,
  hasFreeLinks: true,
}

/** Legible on light and on dark ground. */
const titleColors = { verified: '#EFA932', other: '#999EAA' }

/** On the page of the answers to one comment. */
export const gossipRepliesLook: CommentLook = {
  ...gossipLook,
  text: gossipPageText,
  authorLine: ({ compos, ...author }) =>
    gossipAuthorLine(
      { ...author, compos: compos?.replace(/\s/g, '') },
      author.judge ? titleColors.verified : titleColors.other,
    ),
  hidesFirst: true,
  hasFreeLinks: true,
}
