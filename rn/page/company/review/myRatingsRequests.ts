/*
 * Fetches the member's own ratings together with the companies still open to rating, and deletes a
 * rating by its id. The reply goes through a record shape first; absent lists then become empty
 * and absent flags false, so callers need not handle gaps. A failed request is not caught here:
 * publishRating, which looks for a lost rating in this list, does that itself.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedItem } from '@/page/record/feed/FeedItem'

const companyToRate = record({ webcid: id, cname: text, logo: text, scores: record({ total: number }) }, 'webcid')

/** The member may rate it. */
export interface CompanyToRate extends Shaped<typeof companyToRate> {}

const reply = record({
  reviewed_list: listOf(feedItem),
  need_review_list: listOf(companyToRate),
  need_judge_exp: flag,
  work_exp_empty: flag,
})

/** The member's ratings, and what else may be rated. */
export async function getOwnRatings() {
  // A post that is deleted meanwhile does not come back.
  const answer = await askWithFeedNews(async () => {
    const { reviewed_list: feeds = [], ...others } = readAs(reply)(
      await kel_get('cooperation/get_my_company_review_v3'),
    )
    return { feeds: feeds as readonly (typeof feeds)[number][], ...others }
  })
  // `feeds` is the name used inside askWithFeedNews; callers get the list as `reviewedList`.
  const { feeds: reviewedList, need_review_list = [], need_judge_exp, work_exp_empty } = answer
  return {
    reviewedList,
    needReviewList: need_review_list as readonly CompanyToRate[],
    needJudgeExp: Boolean(need_judge_exp),
    WorkExpEmpty: Boolean(work_exp_empty),
  }
}

export const deleteReview = (review_id: number | string) =>
  kel_post('cooperation/delete_company_review', { review_id }, undefined, { outlivesPage: true })
