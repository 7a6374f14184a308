import { CompanyRatingRow } from '@/page/post/CompanyRatingRow'
import type { PostBlock } from '@/page/record/feed/PostBlock'

const underHeader = { marginTop: 12 }

/** What the author thinks of a company, where the post is about one. */
export const PostRating = ({ post: { company_review_detail: review } }: { post: PostBlock }) =>
  review?.webcid ? <CompanyRatingRow data={review} style={underHeader} /> : null
