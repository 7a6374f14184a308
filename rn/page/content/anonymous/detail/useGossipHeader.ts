import { useCallback, useLayoutEffect } from 'react'
import { setEdgeSlide } from '@/core/device/swipe'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { codeOf } from '@/core/request/Reply'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { trackCombinedShow, trackShow } from '@/page/content/anonymous/detail/detailRecords'
import { deletedText, type GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { fetchReferendumGossip } from '@/page/content/anonymous/detail/referendum/fetchReferendumGossip'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { isScored, redirect2ScoringDetail } from '@/page/content/anonymous/detail/scoringDoor'
import type { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'
import { redirectToPage } from '@/page/content/gossip/open/redirectToPage'
import { sendGossipDeleteBroadcast } from '@/page/post/actions/sendGossipDeleteBroadcast'
import { circleCode, deletedCode } from '@/page/record/feed/refusalCodes'
import { checkTrue } from '@/page/record/gossip/checkTrue'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Page {
  store: GossipDetailStore
  referendumStore: ReferendumStore
  commentStore: GossipDetailCommentStore
  route: GossipDetailRoute
}

/** Who has left the page meanwhile is not led anywhere. */
const isOpen = (react_id: string) => pageTrackOf(react_id) !== undefined

/** Loads the post, or leads to where it is shown instead. */
export function useGossipHeader({ store, referendumStore, commentStore, route }: Page) {
  const { react_id } = usePageContext()

  const fetchHeaderData = useCallback(async () => {
    const openScored = (post: Gossip) => {
      if (isOpen(react_id)) redirect2ScoringDetail(react_id, post, route.src_biz_scene)
    }
    // The opener's copy may tell as much.
    if (isScored(store.gossipData)) return openScored(store.gossipData)
    try {
      const reply = await store.getDetailHeader(route.header)
      const { gossip: post } = reply
      if (post) {
        if (isScored(post)) return openScored(post)
        if (route.isOfCompany || post.gossip_category === 1) {
          fetchReferendumGossip(referendumStore, post)
          store.getCircleMenuOptions()
        }
        store.tellOthers()
        commentStore.setTotal(post.cmts ?? 0)
        trackCombinedShow(store, route)
      }
      store.prepareInput()
      guideToNickname(react_id, reply)
    } catch (error) {
      if (leadElsewhere(react_id, route.gid, error)) return
      toast_error_handler(error)
      // The copy that the page was opened with can be commented too.
      store.prepareInput()
    }
  }, [react_id, store, referendumStore, commentStore, route])

  // The post is asked for before its comments.
  useLayoutEffect(() => {
    // Who leaves sooner has seen the page too.
    setTimeout(() => trackShow(store, route), 800)
    setEdgeSlide(react_id, false)
    fetchHeaderData()
  }, [react_id, store, route, fetchHeaderData])
  return fetchHeaderData
}

/** Whoever has no nickname yet may be asked for one. */
export function guideToNickname(react_id: string, { show_update_uniqname_guide }: GossipHeader) {
  if (show_update_uniqname_guide === 1 && isOpen(react_id)) openUniqNicknameGuidePage(react_id, { fr: 4 })
}

/** A post that is gone, or stands in a circle of its own, closes the page. */
export function leadElsewhere(react_id: string, id: string, error: unknown) {
  const { err_code, err_body } = error as RequestError
  const { webcid } = (err_body ?? {}) as { webcid?: number | string }
  const code = codeOf(err_code)
  if (code === deletedCode) sendGossipDeleteBroadcast({ id })
  else if (code !== circleCode) return false
  if (!isOpen(react_id)) return true
  if (code === circleCode && checkTrue(webcid)) redirectToPage({ react_id }, 'GossipCircle', { webcid })
  else goBack(react_id, 1000, err_to_msg(error, code === deletedCode ? deletedText : undefined))
  return true
}
