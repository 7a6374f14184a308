import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, use, useEffect } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { type NamesStore, useDraftNames } from '@/page/content/comment/bar/useDraftNames'
import type { nameChoices } from '@/page/content/comment/identity/nameChoices'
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

/** What is commented on, where that is no post. */
interface CommentSubject {
  /** Whose names are offered, and remembered. */
  kind: keyof typeof nameChoices
  /** Names the draft. */
  cacheKey: string
  trackArgs: object
  /** Of the input at the foot of the page, and of the open board where it answers nobody. */
  placeholder: string
  boardPlaceholder: string
}

interface Props extends Pick<BoardProps<SentComment>, BoardsOwn> {
  store: NamesStore &
    Pick<CommentingStore, Shown | 'setReplyData' | 'changeKeyboardPanelVisible'> &
    Partial<Pick<CommentingStore, 'checkOverseaInvalid'>>
  /** The post, or the anonymous one. */
  fid?: string
  gid?: string
  /** The comment that is answered where the member chose nobody to answer. */
  cid?: CommentRecord['id']
  subject?: CommentSubject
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
  const { subject, onInputPress, onEmojiPress, onClose, children, ...board } = others
  const { replyData, isForRealNames, commentPlaceholder, keyboardPanelVisible, checkOverseaInvalid } = store
  const postWords = isForRealNames ? '仅限实名讨论' : commentPlaceholder
  const { kind, cacheKey, trackArgs, placeholder, boardPlaceholder } =
    subject ?? postSubject({ fid, gid, cid: replyData?.id ?? cid, placeholder: postWords })
  const names = useDraftNames(useCommentDraft(cacheKey), store, kind)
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
  const shared = { ...names, trackArgs }
  // Whoever comes with a nickname is told that it does not count here.
  const answering = `${isForRealNames ? '仅限实名，' : ''}回复 ${replyData?.u?.name ?? ''}：`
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
        placeholder={replyData ? answering : boardPlaceholder}
        scene={kind}
        visibleStatus={keyboardPanelVisible as PanelStatus}
        changePanelVisible={changePanelVisible}
        beforeSend={() => badProfileIntercept()}
      />
    </>
  )
})

interface Post extends Pick<Props, 'fid' | 'gid' | 'cid'> {
  placeholder: string
}

function postSubject({ fid, gid, cid, placeholder }: Post): CommentSubject {
  const kind = gid === undefined ? 'feed' : 'gossip'
  const content_id = gid ?? fid
  return {
    kind,
    cacheKey: `${kind}_${content_id}_${cid}`,
    trackArgs: { content_id, content_type: kind },
    placeholder,
    boardPlaceholder: placeholder,
  }
}
