import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, use, useEffect } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { type NamesStore, useDraftNames } from '@/page/content/comment/bar/useDraftNames'
import type { BoardProps, PanelStatus } from '@/page/content/comment/input/BoardProps'
import { BottomInput } from '@/page/content/comment/input/BottomInput'
import KeyboardPanel, { type KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import { useCommentDraft } from '@/page/content/comment/input/useCommentDraft'
import type { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import type { SentComment } from '@/page/post/actions/commentApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

type BoardsOwn =
  'sendComment' | 'onSendSuccess' | 'onCancel' | 'supplementNode' | 'topNode' | 'funcConfig' | 'showScoreRating'

type Shown = 'replyData' | 'isForRealNames' | 'commentPlaceholder' | 'keyboardPanelVisible'

interface Props extends Pick<BoardProps<SentComment>, BoardsOwn> {
  store: NamesStore &
    Pick<CommentingStore, Shown | 'setReplyData' | 'changeKeyboardPanelVisible'> &
    Partial<Pick<CommentingStore, 'checkOverseaInvalid'>>
  /** The post, or the anonymous one. */
  fid?: string
  gid?: string
  /** The comment that is answered where the member chose nobody to answer. */
  cid?: CommentRecord['id']
  panelRef?: Ref<KeyboardPanelHandle>
  /** False keeps the input closed. */
  beforeInputPress?: () => boolean
  /** The same for the names. */
  beforeAvatarPress?: () => boolean
  onInputPress: () => void
  onEmojiPress: () => void
  /** The board was closed: what was prepared for it is not for the next comment. */
  onClose?: () => void
  /** With how many stars the board opens. */
  score?: number
  /** Beside the input. */
  children?: ReactNode
}

/** The look of the input at the foot of a page, and the board that it opens. */
export const CommentBar = observer(function CommentBar(props: Props) {
  const { store, fid, gid, cid = '', panelRef, beforeInputPress, beforeAvatarPress, ...others } = props
  const { onInputPress, onEmojiPress, onClose, children, ...board } = others
  const content_type = gid === undefined ? 'feed' : 'gossip'
  const content_id = gid ?? fid
  const { replyData, isForRealNames, commentPlaceholder, keyboardPanelVisible, checkOverseaInvalid } = store
  const cacheKey = `${content_type}_${content_id}_${replyData?.id ?? cid}`
  const names = useDraftNames(useCommentDraft(cacheKey), store, content_type)
  const { appearKey } = use(PageStateContext)
  useEffect(() => {
    // Whoever was stopped may come back from showing who they are.
    if (appearKey > 0) checkOverseaInvalid?.()
  }, [checkOverseaInvalid, appearKey])

  const changePanelVisible = (kind: PanelStatus) => {
    if (kind === 'none') {
      store.setReplyData(null)
      onClose?.()
    }
    store.changeKeyboardPanelVisible(kind)
  }
  const shared = { ...names, trackArgs: { content_id, content_type } }
  // Whoever comes with a nickname is told that it does not count here.
  const answering = `${isForRealNames ? '仅限实名，' : ''}回复 ${replyData?.u?.name ?? ''}：`
  const placeholder = isForRealNames ? '仅限实名讨论' : commentPlaceholder
  return (
    <>
      <BottomInput
        {...shared}
        placeholder={placeholder}
        beforeInputPress={beforeInputPress}
        beforeAvatarPress={beforeAvatarPress}
        onInputPress={onInputPress}
        onEmojiPress={onEmojiPress}
      >
        {children}
      </BottomInput>
      <KeyboardPanel
        {...shared}
        {...board}
        ref={panelRef}
        cacheKey={cacheKey}
        placeholder={replyData ? answering : placeholder}
        scene={content_type}
        visibleStatus={keyboardPanelVisible as PanelStatus}
        changePanelVisible={changePanelVisible}
        beforeSend={() => badProfileIntercept()}
      />
    </>
  )
})
