import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, id, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { companyCardRecord } from '@/page/company/CompanyCardRecord'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedItem } from '@/page/record/feed/FeedItem'

const tag = record({ id, name: filledText, count: number }, 'id', 'name')

/** What ratings of a company are about. */
export interface ReviewTag extends Shaped<typeof tag> {}

const reviewPage = record({
  feeds: listOf(feedItem),
  remain: number,
  /** How many say so little that they are shown on request. */
  fold_count: number,
  /** Goes along with the next pages: newer ones would move them. */
  timestamp: asItCame<number | string>(),
})

interface Company {
  webcid?: string
}

export interface ReviewQuery extends Company {
  page: number
  /** The folded ones follow under "fold". */
  suffix?: 'fold'
  on_job?: string
  /** The one that stands first. */
  top_review_id?: string
  content_tag_id?: number | string
  timestamp?: number | string
}

/** The path is ours until the server's own is known. */
export const getReviews = (query: ReviewQuery) =>
  askWithFeedNews(() => kel_get('cooperation/get_company_reviews', { ...query }).then(readAs(reviewPage)))

export const getReviewTags = ({ webcid }: Company) =>
  kel_get('cooperation/get_company_review_tags', { webcid }).then(readAs(record({ data: listOf(tag) })))

export const getRatedCompany = ({ webcid }: Company) =>
  kel_get('cooperation/company_info_v3', { webcid }).then(readAs(companyCardRecord))
