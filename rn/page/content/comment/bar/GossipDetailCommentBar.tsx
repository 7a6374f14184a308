import { observer } from 'mobx-react-lite'
import { trackEvent } from '@/core/tracking/trackEvent'
import { GossipCommentBar } from '@/page/content/comment/bar/GossipCommentBar'
import { useDetailBar } from '@/page/content/comment/bar/useDetailBar'
import { pickHint, SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import { ChatBtn } from '@/page/content/comment/input/ChatBtn'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import { isBurnAfterReadGossip } from '@/page/content/gossip/record/isBurnAfterReadGossip'

/** What the input asks of the page of an anonymous post, or of a scoring one. */
export interface GossipCommentingStore extends DetailCommentingStore {
  headerData: GossipHeader
  /** "scoring_object_detail" where a comment can carry a score. */
  type?: string
  setCommentPlaceholder: (text: string) => void
  /** Takes back the stars that were chosen and not sent. */
  initCurrentMyScore?: () => void
}

interface Props {
  detailStore: GossipCommentingStore
  commentStore: GossipDetailCommentStore
  gid: string
  isCompanyCircle?: boolean
  /** The comment was sent and stands first in the list. */
  onCommentAdded?: () => void
}

/** The input at the foot of an anonymous post's page. */
export const GossipDetailCommentBar = observer(function GossipDetailCommentBar(props: Props) {
  const { detailStore, gid, isCompanyCircle = false } = props
  const { headerData, replyData, type } = detailStore
  const { gossip: post = {} } = headerData
  const isScored = type === 'scoring_object_detail'

  const { prompt, bar } = useDetailBar({
    ...props,
    contentId: gid,
    contentType: 'gossip',
    canShare: !isBurnAfterReadGossip(post),
    share: comment => GossipActions.sendShareGossipImgEmitter({ ...comment, is_company_clar: post.is_company_clar }),
  })

  const trackPress = () =>
    trackEvent('gossip_detail_comment_click', {
      rn: 1,
      gid,
      gossip_from: 'gossip_detail',
      page_belong: 'gossip_detail_page',
    })

  const handleKeyboardCancel = () => {
    if (!isScored) return
    detailStore.setCommentPlaceholder(pickHint(SCORE_GOSSIP_COMMENT_HINTS))
    detailStore.initCurrentMyScore?.()
  }

  /** A talk with whom the comment answers: without an answer, that is the post's author. */
  const renderKeyboardTopNode = (show: boolean, author = { empid: post.empid, mpid: post.id }) => {
    const { empid, mpid } = replyData ? { empid: replyData.u?.empid, mpid: replyData.id } : author
    if (!show || !empid) return null
    const close = () => detailStore.changeKeyboardPanelVisible('none')
    return <ChatBtn empid={empid} mpid={mpid} roomOrigin={isCompanyCircle ? 1 : 0} afterClick={close} />
  }
  // In their circle colleagues write to each other where the server lets them; nobody writes to themselves.
  const canChat =
    (!isCompanyCircle || Boolean(post.company_circle_can_nickname_chat)) && (replyData ? true : !post.is_my_gossip)

  return (
    <>
      {prompt}
      <GossipCommentBar
        {...bar}
        store={detailStore}
        gid={gid}
        onInputPress={trackPress}
        onCancel={handleKeyboardCancel}
        topNode={renderKeyboardTopNode(canChat)}
        showScoreRating={isScored}
      />
    </>
  )
})
