/*
 * Supplies the share and like callbacks for the action bar. likeActionValidator must be asked
 * before likeAction, which checks nothing itself; the two share isLiking, so a second like is
 * refused while one is under way.
 */
import { useRef } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { hasLimit } from '@/page/content/comment/store/refuseGlance'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { handleGossipLike } from '@/page/content/gossip/actions/handleGossipLike'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'

/** What the action bar under an anonymous post does on its page. */
export function useDetailActions(detailStore: GossipDetailStore) {
  const context = usePageContext()
  // A ref changes at once, whereas state would let a second tap through until the next render.
  const isLiking = useRef(false)

  const shareAction = () => {
    if (requestAuthorize('SHARE', detailStore.gossipData, context)) return
    const { srcPingArgs } = detailStore
    // srcPingArgs is spread last, so its own page_belong or from would win.
    detailStore.changeSharePanelStatus(true, { page_belong: 'gossip_detail', from: 'detail_main', ...srcPingArgs })
  }
  const likeActionValidator = () =>
    !isLiking.current && !requestAuthorize('LIKE', detailStore.gossipData, context) && !hasLimit(detailStore.headerData)
  const likeAction = async () => {
    isLiking.current = true
    try {
      const reply = await handleGossipLike(detailStore.gossipData)
      if (reply.show_update_uniqname_guide === 1) openUniqNicknameGuidePage(context.react_id, { fr: 3 })
    } catch {
      // The member has read why.
    } finally {
      // Cleared after a failure too, or the member could not like again on this page.
      isLiking.current = false
    }
  }
  return { shareAction, likeActionValidator, likeAction }
}
