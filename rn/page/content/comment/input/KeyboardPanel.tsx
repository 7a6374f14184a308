import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { loadLater } from '@/core/util/loadLater'
import { buildAiXiaokelGuideCommentInput } from '@/page/content/comment/guide/buildAiXiaokelGuideCommentInput'
import type { BoardProps } from '@/page/content/comment/input/BoardProps'
import { ClosedBoard } from '@/page/content/comment/input/ClosedBoard'
import type { MentionMap } from '@/page/content/comment/input/mentionMap'
import { useCommentDraft } from '@/page/content/comment/input/useCommentDraft'

/** Most who read a post never write. */
const KeyboardBoard = loadLater(() => import('@/page/content/comment/input/KeyboardBoard'))

/** How the board keeps clear of the keyboard: by room of its own beneath it, or because the window gets smaller. */
export const KEYBOARD_AVOIDANCE_MODE = { SPACER: 'spacer', WINDOW_RESIZE: 'window-resize' } as const

export interface KeyboardPanelHandle {
  /** Puts a ready-made text into the input. */
  setGuideCommentText: (text: string) => void
}

interface Props<Result> extends BoardProps<Result> {
  ref?: Ref<KeyboardPanelHandle>
  /** Names the draft, which is then kept for the member: by content and by whom the comment answers. */
  cacheKey?: string
  /** With how many stars it begins. */
  score?: number
}

/** Where members write comments. It fills the page that it stands in while it is open. */
export default function KeyboardPanel<Result>({ ref, cacheKey, score, ...board }: Props<Result>) {
  const draft = useCommentDraft(cacheKey)
  useEffect(() => {
    // What was kept of the draft would be lost to an earlier change.
    if (score !== undefined) draft.load().then(() => draft.change({ score }))
  }, [draft, score])
  useImperativeHandle(ref, () => ({
    setGuideCommentText(text) {
      const input = buildAiXiaokelGuideCommentInput(text)
      draft.offer(input.text, input.atUserInfo as MentionMap)
    },
  }))

  const wasOpen = useRef(false)
  if (board.visibleStatus === 'none') return wasOpen.current ? <ClosedBoard /> : null
  wasOpen.current = true
  return <KeyboardBoard {...(board as BoardProps)} draft={draft} />
}
