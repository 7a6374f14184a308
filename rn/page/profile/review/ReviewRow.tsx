import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import type { Review } from '@/page/person/data/useFetchCommentList'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { OpinionRow } from '@/page/person/OpinionRow'
import { OpinionCard, type OpinionPlace } from '@/page/profile/frame/OpinionCard'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { LikeButton } from '@/page/profile/review/LikeButton'
import removeComment from '@/page/profile/review/removeComment'

interface Props extends OpinionPlace {
  review: Review
  /** The page or module that shows it, in the records. */
  from: string
  event_name?: string
  /** Names whom the review is about, where it is its writer's page. */
  isByMember?: boolean
  /** For a list of its own, which keeps the like. */
  onLiked?: (review: Review) => void
}

/** A review. Who wrote it may delete it, and whom it is about. */
export function ReviewRow({ review, from, event_name, isByMember, onLiked, ...place }: Props) {
  const { self_uid } = getUIDInfoFromContext(usePageContext())
  const { isPreview } = useFetchBasic().data ?? {}
  const { src_user, user, content, time } = review
  const mayRemove = !isPreview && [src_user, user].some(person => isSameId(person?.id, self_uid))
  const remove = () => removeComment(review, src_user?.id, { event_name, ping_type: 'delete_comment_click' })
  return (
    <OpinionCard {...place}>
      <OpinionRow
        person={isByMember ? user : src_user}
        time={time}
        words={content}
        onPress={() => Profile_open.openCommentDetail(review, from)}
        onRemove={mayRemove ? remove : undefined}
      >
        <LikeButton review={review} onLiked={onLiked} />
      </OpinionRow>
    </OpinionCard>
  )
}
