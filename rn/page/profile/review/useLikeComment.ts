import { useRef } from 'react'
import { showProgressUntil } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { type Review, useFetchCommentList } from '@/page/person/data/useFetchCommentList'
import { commentLikeChanged } from '@/page/profile/review/reviewBroadcasts'

/** Answers what a tap on a review's like does. A list of its own is told how the review stands then. */
export function useLikeComment(review: Review, onLiked?: (review: Review) => void) {
  const { data, mutate } = useFetchCommentList()
  const ping = useContactDetailPing({ event_name: 'profile_detail_comments_like' })
  const isAsking = useRef(false)

  return async () => {
    if (isAsking.current) return
    isAsking.current = true
    const { id, src_user, mylike, likes = 0 } = review
    const like = kel_get('evaluation/like', { id, like: mylike ? '0' : '1' }, undefined, { outlivesPage: true })
    ping({ commentUid: src_user?.id, currentLike: mylike })
    try {
      await showProgressUntil('请求中', like)
      const liked = { ...review, mylike: mylike ? 0 : 1, likes: Math.max(0, likes + (mylike ? -1 : 1)) }
      onLiked?.(liked)
      // Others may have been liked meanwhile.
      const replace = (one: Review) => (isSameId(one.id, id) ? { ...liked } : one)
      const change = (now: typeof data) => now && { ...now, evaluation_list: now.evaluation_list?.map(replace) }
      // The profile may have closed: other pages show the review too.
      const first = data && ((await mutate(change, false)) ?? change(data))
      const { evaluation_list = [] } = first ?? {}
      if (evaluation_list.some(one => isSameId(one.id, id))) commentLikeChanged.send({ evaluation_list })
    } catch (error) {
      toast_error_handler(error)
    } finally {
      isAsking.current = false
    }
  }
}
