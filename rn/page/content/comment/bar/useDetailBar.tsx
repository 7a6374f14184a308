import { useEffect, useRef, useState } from 'react'
import { SupplementChoice } from '@/components/choice/SupplementChoice'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import { trackEvent } from '@/core/tracking/trackEvent'
import { BarPrompt } from '@/page/content/comment/bar/BarPrompt'
import type { PageBarProps } from '@/page/content/comment/bar/useCommentBar'
import { getCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import { getAiGuidePublishParams } from '@/page/content/comment/guide/aiGuidePosition'
import type { KeyboardPanelHandle } from '@/page/content/comment/input/KeyboardPanel'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import { getSupplementTrackParams } from '@/page/content/comment/supplement/getSupplementTrackParams'
import { getActiveSupplementDraft } from '@/page/content/comment/supplement/SupplementDraft'
import { mayForward } from '@/page/content/comment/userNames'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface SharedComment {
  type: 'cmt'
  info: Omit<CommentRecord, 'u'>
  toChannel: number
  fr: string
  react_id: string
}

interface Detail {
  detailStore: DetailCommentingStore
  commentStore: DetailCommentStore
  contentId?: number | string
  contentType: 'feed' | 'gossip'
  /** New comments may be shared as pictures. */
  canShare: boolean
  /** Asks the page to share one. */
  share: (comment: SharedComment) => void
  /** The comment was sent and stands first in the list. */
  onCommentAdded?: () => void
  /** An answer was sent, and stands below the comment of that id. */
  onAnswerAdded?: (cid: CommentRecord['id']) => void
}

/** The server counts comments that explain a vote by this number. */
const supplementSource = 62181

/** So long a new comment can be shared with a tap. */
const offerTime = 8000

/** Under its content a comment may explain a vote, or begin with a ready-made text. Answers what the input needs for it. */
export function useDetailBar({ detailStore, commentStore, contentId, contentType, canShare, share, ...page }: Detail) {
  const { react_id } = usePageContext()
  const keyboardPanelRef = useRef<KeyboardPanelHandle>(null)
  // Null unless the draft began as a ready-made comment.
  const [aiGuidePosition, setAiGuidePosition] = useState<number | null>(null)
  const clearAiGuideSource = () => setAiGuidePosition(null)
  const [offered, offerToShare] = useState<CommentRecord>()
  useEffect(() => {
    if (!offered) return
    const timer = setTimeout(() => offerToShare(undefined), offerTime)
    return () => clearTimeout(timer)
  }, [offered])
  const { aiGuideDraft, replyData, supplementDraft, supplementPromptDraft: prompt } = detailStore

  useEffect(() => {
    if (replyData) setAiGuidePosition(null)
    if (!aiGuideDraft) return
    keyboardPanelRef.current?.setGuideCommentText(aiGuideDraft.text)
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
  const addComment: PageBarProps['addComment'] = (comment, { auto_spread }, name) => {
    commentStore.addMyComment(comment)
    // With the switch of the input on, the comment is there already. One under another name would say there who wrote it.
    if (!auto_spread && canShare && mayForward(name)) offerToShare(comment)
    commentStore.eggPlayback.requestPostPlay(comment.id, getCommentEggConfig(comment))
    page.onCommentAdded?.()
  }

  const openSupplementCommentFromPrompt = () => {
    if (!prompt) return
    const { type } = prompt
    trackEvent('add_comment_click', getSupplementTrackParams({ contentId, contentType, type, position: '0' }))
    detailStore.openSupplement(prompt)
  }

  const shareCmtToFeed = ({ u: _author, ...info }: CommentRecord) => {
    offerToShare(undefined)
    trackEvent('detail_comment_pubguide_click')
    share({ type: 'cmt', info, toChannel: Channels.KeltoFeed, fr: 'cmt_pubguide', react_id })
  }

  const renderSupplementChoiceNode = () =>
    supplementDraft && !replyData ? (
      <SupplementChoice
        checked={Boolean(supplementDraft.checked)}
        selectionText={supplementDraft.selection_text}
        onPress={detailStore.toggleSupplementDraftChecked}
      />
    ) : null

  const renderPrompt = () => {
    if (offered) {
      const share = () => shareCmtToFeed(offered)
      const close = () => offerToShare(undefined)
      return <BarPrompt words="评论已发布" way="分享到动态" onPress={share} onClose={close} />
    }
    if (!prompt) return null
    return (
      <BarPrompt
        words={`你选择了「${prompt.selection_text}」`}
        way="说说理由"
        onPress={openSupplementCommentFromPrompt}
        onClose={() => detailStore.setSupplementPromptDraft(null)}
      />
    )
  }

  const bar: PageBarProps = {
    panelRef: keyboardPanelRef,
    onReset() {
      clearAiGuideSource()
      detailStore.clearSupplementDraft()
    },
    sendParams,
    addComment,
    refresh: commentStore.refresh,
    onSent(_input, target) {
      offerToShare(undefined)
      if (target) page.onAnswerAdded?.(target.cidLv1 ?? target.id)
    },
    isFolded: ({ id, cidLv1 }) => commentStore.isFolded(cidLv1 ?? id),
    supplementNode: renderSupplementChoiceNode(),
  }
  return { prompt: renderPrompt(), bar }
}
