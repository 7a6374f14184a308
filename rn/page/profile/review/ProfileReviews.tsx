/*
 * Draws the profile's module of reviews from two shared fetches, the basic data and the comment
 * list, while useReviewNews changes that same list when other pages like or delete. With three
 * reviews it shows two rows and the link to all; with two the link text goes, but a tap still
 * opens the list.
 */
import { usePageContext } from '@/core/page/PageContext'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchCommentList } from '@/page/person/data/useFetchCommentList'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { openOpinions } from '@/page/profile/open/openOpinions'
import { AddReviewHint } from '@/page/profile/review/AddReviewHint'
import { ReviewRow } from '@/page/profile/review/ReviewRow'
import { useReviewNews } from '@/page/profile/review/useReviewNews'

/** So many stand on the profile, the others on a page of their own. */
const most = 2

/** What friends have written about the member. */
export function ProfileReviews() {
  const page = usePageContext()
  const { data: basic } = useFetchBasic()
  const { data } = useFetchCommentList()
  useReviewNews()
  const reviews = data?.evaluation_list ?? []
  const mayAdd = !basic?.isMe && !basic?.isPreview && !isWikiUser(basic)
  // Who may not add a review sees no empty module; who may still gets it, with the hint alone.
  if (!basic?.card || !data || (!mayAdd && reviews.length === 0)) return null
  return (
    <ProfileModule
      name="profile_comments"
      title="好友点评"
      noArrow={reviews.length === 0}
      blackSubTitle={reviews.length > most ? '查看全部' : undefined}
      onPress={reviews.length > 0 ? () => openOpinions(page) : undefined}
    >
      {reviews.slice(0, most).map(review => (
        <ReviewRow key={review.id} review={review} from="profile" event_name="profile_detail_comments" />
      ))}
      {mayAdd ? <AddReviewHint /> : null}
    </ProfileModule>
  )
}
