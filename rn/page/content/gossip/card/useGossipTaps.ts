import { useRef } from 'react'
import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { handleGossipLike } from '@/page/content/gossip/actions/handleGossipLike'
import { longPressGossipCard } from '@/page/content/gossip/actions/longPressGossipCard'
import { judgeAuthCheck } from '@/page/content/gossip/card/gossipVerification'
import { hasBigCompanyExposureTag } from '@/page/content/gossip/intern/bigCompanyEntry'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'
import { openSharePage } from '@/page/post/actions/cardActions'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Options {
  /** Goes with the records of the share panel. */
  pingParams?: object
  /** The source word of the list. */
  fr?: string
  /** Answers whether the list has taken the tap. */
  onPressCardAction?: (gossip: Gossip) => boolean
  /** Comes after a like with 1, after one taken back with 0. */
  onLiked?: (liked: number) => void
  onShare?: () => void
}

/** What a card does at a tap on its like and its share, and at a long press. */
export function useGossipTaps(gossip: Gossip, { pingParams = {}, fr, onPressCardAction, onLiked, onShare }: Options) {
  const context = usePageContext()
  const isLiking = useRef(false)
  const { local_task_status, shareable } = gossip

  const isTaken = () => judgeAuthCheck(gossip, context) || Boolean(onPressCardAction?.(gossip))

  const openSharePanel = () =>
    openSharePage({
      reactId: context.react_id,
      cardData: gossip,
      type: 'gossip',
      from: 'list',
      trackParams: toJson(pingParams),
    })

  const handleShare = () => {
    if (isTaken() || !checkGossipIsOnline(local_task_status, true)) return
    if (shareable) {
      openSharePanel()
      onShare?.()
    } else toast('该帖子不支持分享')
  }

  // Whoever takes the tap opens a page: the second tap of a double tap would do so again.
  const handleLike = useTapOnce(async () => {
    if (isTaken() || isLiking.current || !checkGossipIsOnline(local_task_status, true)) return
    const liked = gossip.mylike ? 0 : 1
    isLiking.current = true
    try {
      const reply = await handleGossipLike(gossip)
      onLiked?.(liked)
      if (reply.show_update_uniqname_guide === 1) openUniqNicknameGuidePage(context.react_id, { fr: 3 })
    } catch {
      // The member has read why.
    } finally {
      isLiking.current = false
    }
  })

  const handleLongPress = () => {
    if (!checkGossipIsOnline(local_task_status)) return
    const confirmTitle = hasBigCompanyExposureTag(gossip) ? '此帖正在大厂曝光中，确认要删除吗？' : undefined
    longPressGossipCard({ context, gossip, shareAction: handleShare, confirmTitle, fr })
  }
  return { isTaken, openSharePanel, handleShare, handleLike, handleLongPress }
}
