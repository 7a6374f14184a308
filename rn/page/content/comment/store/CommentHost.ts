import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** The comment that is being answered. An answer to an answer also knows the comment above both. */
export interface ReplyTarget extends CommentRecord {
  isLv2?: boolean
  cidLv1?: CommentRecord['id']
}

/** What the input shows: nothing, the text, emoji, or a picker of the host over the page. */
export type KeyboardPanelKind = 'none' | 'text' | 'emoji' | 'pause' | (string & {})

/** What comment rows and the input ask of the store of their page, whatever the page shows above them. */
export interface CommentHost {
  commentUserNames: readonly CommentUserName[]
  commentPlaceholder: string
  keyboardPanelVisible: KeyboardPanelKind
  replyData: ReplyTarget | null
  srcPingArgs: object
  canShareImg?: boolean
  setReplyData: (target: ReplyTarget | null) => void
  openKeyboardPanel: (kind: KeyboardPanelKind) => boolean
  changeKeyboardPanelVisible: (kind: KeyboardPanelKind) => void
  changeUserNames: (name: CommentUserName) => void
}
