import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { SupplementChoice } from '@/components/choice/SupplementChoice'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { addCmtApi, type SentComment } from '@/page/content/comment/api/commentApi'
import { getCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import { getAiGuidePublishParams } from '@/page/content/comment/guide/aiGuidePosition'
import { selectedUserNames } from '@/page/content/comment/identity/selectedUserNames'
import { chosenNames, saveUserNames } from '@/page/content/comment/identity/storedNames'
import { getDefaultName } from '@/page/content/comment/identity/userNames'
import type { PanelStatus } from '@/page/content/comment/input/BoardProps'
import { BottomInput } from '@/page/content/comment/input/BottomInput'
import KeyboardPanel, { type KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { CommentSendInput } from '@/page/content/comment/record/CommentSendInput'
import type { CommentUserName } from '@/page/content/comment/record/CommentUserName'
import { commentSent } from '@/page/content/comment/store/commentSent'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { getActiveSupplementDraft } from '@/page/content/comment/supplement/SupplementDraft'

interface Props {
  detailStore: DetailCommentingStore
  commentStore: FeedDetailCommentStore
  fid: string
  /** The comment was sent and stands first in the list. */
  onCommentAdded?: () => void
  /** Beside the input. */
  children?: ReactNode
}

/** The server counts comments that explain a vote by this number. */
const supplementSource = 62181

/** The input at the foot of a post's page, and the board that it opens. */
export const FeedDetailCommentBar = observer(function FeedDetailCommentBar(props: Props) {
  const { detailStore, commentStore, fid, onCommentAdded, children } = props
  const { react_id, auth_info } = usePageContext()
  const keyboardPanel = useRef<KeyboardPanelHandle>(null)
  // Null unless the draft began as a ready-made comment.
  const [aiGuidePosition, setAiGuidePosition] = useState<number | null>(null)
  const clearAiGuideSource = () => setAiGuidePosition(null)
  const { aiGuideDraft, replyData, supplementDraft, commentUserNames, keyboardPanelVisible } = detailStore

  useEffect(() => {
    if (replyData) setAiGuidePosition(null)
    if (!aiGuideDraft) return
    keyboardPanel.current?.setGuideCommentText(aiGuideDraft.text)
    setAiGuidePosition(aiGuideDraft.position)
    detailStore.clearAiGuideDraft()
  }, [detailStore, aiGuideDraft, replyData])

  const handleUserNameChange = (names: readonly CommentUserName[]) => {
    const chosen = getDefaultName(names)
    // Where a page offers a part of the names, the choice is not the member's for all others.
    if (names.length >= commentUserNames.length) saveUserNames(`${chosenNames.feed}${auth_info.u ?? ''}`, names)
    if (chosen) detailStore.changeUserNames(chosen)
  }
  const takeUserNames = useEffectEvent(handleUserNameChange)
  useEffect(() => selectedUserNames.hear(({ changedUserNames }) => takeUserNames(changedUserNames)), [])

  const open = (kind: PanelStatus) => {
    clearAiGuideSource()
    detailStore.setReplyData(null)
    detailStore.clearSupplementDraft()
    detailStore.openKeyboardPanel(kind)
  }
  const handleInputPress = () => {
    trackEvent('feed_detail.comment_reply.enterspace.click', { content_id: fid, content_type: 'feed' })
    open('text')
  }
  const setKeyboardPanelVisible = (kind: PanelStatus) => {
    if (kind === 'none') {
      detailStore.setReplyData(null)
      detailStore.clearSupplementDraft()
      clearAiGuideSource()
    }
    detailStore.changeKeyboardPanelVisible(kind)
  }

  const handleSendComment = (input: CommentSendInput) => {
    const supplement = replyData ? undefined : getActiveSupplementDraft(supplementDraft)
    return addCmtApi({
      ...input,
      rn: 1,
      fid,
      username_type: detailStore.currentUserType,
      ...getAiGuidePublishParams(replyData ? null : aiGuidePosition),
      ...(replyData && { reply_to: replyData.id }),
      ...(supplement && {
        vote_info: toJson({ type: supplement.type === 'value' ? 2 : 1, ids: supplement.option_ids }),
        source: supplementSource,
      }),
    })
  }
  const handleSendSuccess = (reply: SentComment, input: CommentSendInput) => {
    const isFolded = commentStore.isFolded(replyData?.cidLv1 ?? replyData?.id)
    const add = (comment: CommentRecord) => {
      commentStore.addMyComment(comment)
      commentStore.eggPlayback.requestPostPlay(comment.id, getCommentEggConfig(comment))
      onCommentAdded?.()
    }
    commentSent({ react_id, fid, target: replyData, isFolded, add }, reply, input)
  }

  const placeholder = replyData ? `回复 ${replyData.u?.name ?? ''}：` : detailStore.commentPlaceholder
  const identity = { commentUserNames, onUserNameChange: handleUserNameChange }
  const trackArgs = { content_id: fid, content_type: 'feed' }
  return (
    <>
      <BottomInput
        {...identity}
        placeholder={detailStore.commentPlaceholder}
        trackArgs={trackArgs}
        onInputPress={handleInputPress}
        onEmojiPress={() => open('emoji')}
      >
        {children}
      </BottomInput>
      <KeyboardPanel
        {...identity}
        ref={keyboardPanel}
        cacheKey={`feed_${fid}_${replyData?.id ?? ''}`}
        placeholder={placeholder}
        scene="feed"
        trackArgs={trackArgs}
        visibleStatus={keyboardPanelVisible as PanelStatus}
        changePanelVisible={setKeyboardPanelVisible}
        sendComment={handleSendComment}
        onSendSuccess={handleSendSuccess}
        supplementNode={
          supplementDraft && !replyData ? (
            <SupplementChoice
              checked={Boolean(supplementDraft.checked)}
              selectionText={supplementDraft.selection_text}
              onPress={detailStore.toggleSupplementDraftChecked}
            />
          ) : null
        }
      />
    </>
  )
})
