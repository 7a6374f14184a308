import type { ReactNode } from 'react'
import type { CommentSending } from '@/page/content/comment/input/useCommentSend'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** Closed; with the keyboard; with emoji in its place; or behind a page of the host, which has it wait. */
export type PanelStatus = 'none' | 'text' | 'emoji' | 'pause'

export interface BoardProps<Result = unknown> extends CommentSending<Result> {
  placeholder?: string
  visibleStatus: PanelStatus
  changePanelVisible: (status: PanelStatus) => void
  /** It is closed without a send. The draft stays. */
  onCancel?: () => void
  /** Gets the whole list with another name chosen. */
  onUserNameChange?: (names: CommentUserName[]) => void
  /** False hides the picture button, the choice to forward, or the mention button. */
  funcConfig?: { pic?: boolean; forward?: boolean; at?: boolean }
  /** Goes into the records of taps, of which there are none without it. */
  trackArgs?: object
  /** Where comments are written: the host lists other accounts for "feed" than for the rest. */
  scene?: string
  /** Whether the board has to keep clear of the keyboard, or the window gets smaller. */
  keyboardAvoidanceMode?: 'spacer' | 'window-resize'
  /** Stands above the panel. */
  topNode?: ReactNode
  /** Stands above the input. */
  supplementNode?: ReactNode
}
