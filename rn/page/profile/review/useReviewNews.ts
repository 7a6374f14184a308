import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { changeById } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { type Review, useFetchCommentList } from '@/page/person/data/useFetchCommentList'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { commentLikeChanged, commentListChanged } from '@/page/profile/review/reviewBroadcasts'

/** Keeps the first reviews in step with what other pages do to them. */
export function useReviewNews() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const { mutate } = useFetchCommentList()

  useBroadcast(commentListChanged, ({ uid, deletedCommentId }) => {
    if (uid && !isSameId(uid, dstu)) return
    const isLeft = ({ id }: Review) => !isSameId(id, deletedCommentId)
    // The next one moves up, or a new one has come.
    mutate(now => now && { ...now, evaluation_list: now.evaluation_list?.filter(isLeft) })
  })
  useLikeNews()
}

/** The same for their likes alone. Whoever likes a review tells how all of the first ones stand. */
export function useLikeNews() {
  const { data } = useFetchCommentList()
  useBroadcast(commentLikeChanged, ({ evaluation_list = [] }) => {
    for (const { id, mylike, likes } of evaluation_list) changeById(data?.evaluation_list ?? [], id, { mylike, likes })
  })
}
