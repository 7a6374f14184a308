import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { SupplementChoice } from '@/components/choice/SupplementChoice'
import { toJson } from '@/core/host/Json'
import { trackEvent } from '@/core/tracking/trackEvent'
import { FeedCommentBar } from '@/page/content/comment/bar/FeedCommentBar'
import { SupplementPrompt } from '@/page/content/comment/bar/SupplementPrompt'
import { getCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import { getAiGuidePublishParams } from '@/page/content/comment/guide/aiGuidePosition'
import type { KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { getSupplementTrackParams } from '@/page/content/comment/supplement/getSupplementTrackParams'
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

/** The input at the foot of a post's page, where a comment may explain a vote or begin with a ready-made text. */
export const FeedDetailCommentBar = observer(function FeedDetailCommentBar(props: Props) {
  const { detailStore, commentStore, fid, onCommentAdded, children } = props
  const keyboardPanel = useRef<KeyboardPanelHandle>(null)
  // Null unless the draft began as a ready-made comment.
  const [aiGuidePosition, setAiGuidePosition] = useState<number | null>(null)
  const clearAiGuideSource = () => setAiGuidePosition(null)
  const { aiGuideDraft, replyData, supplementDraft, supplementPromptDraft: prompt } = detailStore

  useEffect(() => {
    if (replyData) setAiGuidePosition(null)
    if (!aiGuideDraft) return
    keyboardPanel.current?.setGuideCommentText(aiGuideDraft.text)
    setAiGuidePosition(aiGuideDraft.position)
    detailStore.clearAiGuideDraft()
  }, [detailStore, aiGuideDraft, replyData])

  const sendParams = () => {
    const supplement = replyData ? undefined : getActiveSupplementDraft(supplementDraft)
    return {
      ...getAiGuidePublishParams(replyData ? null : aiGuidePosition),
      ...(supplement && {
        vote_info: toJson({ type: supplement.type === 'value' ? 2 : 1, ids: supplement.option_ids }),
        source: supplementSource,
      }),
    }
  }
  const addComment = (comment: CommentRecord) => {
    commentStore.addMyComment(comment)
    commentStore.eggPlayback.requestPostPlay(comment.id, getCommentEggConfig(comment))
    onCommentAdded?.()
  }

  const openSupplementCommentFromPrompt = () => {
    if (!prompt) return
    const { type } = prompt
    trackEvent(
      'add_comment_click',
      getSupplementTrackParams({ contentId: fid, contentType: 'feed', type, position: '0' }),
    )
    detailStore.openSupplement(prompt)
  }

  return (
    <>
      {prompt ? (
        <SupplementPrompt
          selectionText={prompt.selection_text}
          onPress={openSupplementCommentFromPrompt}
          onClose={() => detailStore.setSupplementPromptDraft(null)}
        />
      ) : null}
      <FeedCommentBar
        store={detailStore}
        fid={fid}
        panelRef={keyboardPanel}
        onInputPress={() =>
          trackEvent('feed_detail.comment_reply.enterspace.click', { content_id: fid, content_type: 'feed' })
        }
        onReset={() => {
          clearAiGuideSource()
          detailStore.clearSupplementDraft()
        }}
        sendParams={sendParams}
        addComment={addComment}
        isFolded={({ id, cidLv1 }) => commentStore.isFolded(cidLv1 ?? id)}
        supplementNode={
          supplementDraft && !replyData ? (
            <SupplementChoice
              checked={Boolean(supplementDraft.checked)}
              selectionText={supplementDraft.selection_text}
              onPress={detailStore.toggleSupplementDraftChecked}
            />
          ) : null
        }
      >
        {children}
      </FeedCommentBar>
    </>
  )
})
