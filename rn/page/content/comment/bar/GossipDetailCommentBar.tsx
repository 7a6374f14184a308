/*
 * Puts the input under an anonymous post and adds what such a post needs to the shared bar:
 * tracking, a chat above the keyboard and a rating on score pages. Post, type, answered comment
 * and score are read from detailStore during render, so the observer follows them. useDetailBar
 * supplies the prompt and callbacks, and GossipCommentBar does the sending. Props set after the
 * spread of bar win over it, so a handler here must call the one it replaces.
 */
import { observer } from 'mobx-react-lite'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { AnonymousChatButton } from '@/page/content/comment/bar/AnonymousChatButton'
import { GossipCommentBar } from '@/page/content/comment/bar/GossipCommentBar'
import { trackGossipComment } from '@/page/content/comment/bar/trackGossipComment'
import { useDetailBar } from '@/page/content/comment/bar/useDetailBar'
import { pickHint, SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import type { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

interface Props {
  detailStore: GossipCommentingStore
  commentStore: GossipDetailCommentStore
  gid: string
  isCompanyCircle?: boolean
  /** The comment was sent and stands first in the list. */
  onCommentAdded?: () => void
  onAnswerAdded?: (cid: CommentRecord['id']) => void
}

/** The input at the foot of an anonymous post's page. */
export const GossipDetailCommentBar = observer(function GossipDetailCommentBar(props: Props) {
  const { detailStore, gid, isCompanyCircle = false } = props
  const { react_id } = usePageContext()
  const { headerData, replyData, type } = detailStore
  // Without a post in the header the empty object stands in, and contentId is then undefined.
  const { gossip: post = {} } = headerData
  const isScored = type === 'scoring_object_detail'

  const { prompt, bar } = useDetailBar({
    ...props,
    contentId: post.id,
    contentType: 'gossip',
    canShare: !isBurnAfterReadGossip(post),
    // The comment comes without its writer, which useDetailBar has taken out; only the post's
    // is_company_clar is added.
    share: comment => GossipActions.sendShareGossipImgEmitter({ ...comment, is_company_clar: post.is_company_clar }),
  })

  const trackPress = () =>
    trackEvent('gossip_detail_comment_click', {
      rn: 1,
      gid,
      gossip_from: 'gossip_detail',
      page_belong: 'gossip_detail_page',
    })

  // Takes the place of bar.onSent and so has to call it, or an old offer to share would stay and
  // onAnswerAdded would not be called. useCommentBar runs this before the comment is added, so the
  // old offer goes before a new one can appear.
  const handleSent: typeof bar.onSent = (input, target, name) => {
    const { srcPingArgs } = detailStore
    const { username_type } = name ?? {}
    trackGossipComment({ react_id, gid, page_belong: 'gossip_detail_page', username_type, srcPingArgs }, input)
    bar.onSent?.(input, target, name)
  }

  // On a score page, leaving without sending puts the score back and picks a fresh hint. Other
  // posts have nothing to take back.
  const handleKeyboardCancel = () => {
    if (!isScored) return
    detailStore.setCommentPlaceholder(pickHint(SCORE_GOSSIP_COMMENT_HINTS))
    detailStore.initCurrentMyScore()
  }

  // Going to a chat gives the comment up, so close undoes all that was prepared: the score, the
  // ready-made text's position and the vote's draft, and whom it answers. Then it hides the board.
  const renderKeyboardTopNode = () => {
    const close = () => {
      handleKeyboardCancel()
      bar.onReset?.()
      detailStore.setReplyData(null)
      detailStore.changeKeyboardPanelVisible('none')
    }
    return <AnonymousChatButton {...{ post, replyData, isCompanyCircle }} afterClick={close} />
  }

  return (
    <>
      {prompt}
      <GossipCommentBar
        {...bar}
        store={detailStore}
        gid={gid}
        onInputPress={trackPress}
        onSent={handleSent}
        onCancel={handleKeyboardCancel}
        topNode={renderKeyboardTopNode()}
        showScoreRating={isScored}
        score={detailStore.currentMyScore}
      />
    </>
  )
})
