/*
 * Answers everything the app asks about ratings of companies. Routes about one company begin with
 * the world's reviews narrowed to `webcid`, while the member's own list and the deletion begin
 * with `reviewsBy`. The text of a review lies in a post or in gossip, and whichever is there gives
 * its id and time. Tag ids are handed out by one route and read back by another, so both must
 * count them alike.
 */
import { partition } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { companyFacts, logoOf } from '../../world/company/companyFacts'
import { type CompanyReview, companyReviews, removeGossip, reviewTags } from '../../world/company/companyReviews'
import { removePost } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { reviewsBy } from './addReview'
import { companyRecord } from './companyRecord'
import { reviewItem } from './reviewItem'

/**
 * A missing `webcid` becomes NaN, which equals no company, so the list is then empty.
 */
const reviewsOf = ({ var: { world, params } }: Context<ApiEnv>) =>
  companyReviews(world).filter(({ company }) => company === Number(params.webcid))

const writtenOf = ({ post, gossip }: CompanyReview) => post ?? gossip

export const companyRatings = new Hono<ApiEnv>().basePath('/open/cooperation')

companyRatings.get('/company_info_v3', c => ok(c, companyRecord(c, Number(c.var.params.webcid))))

companyRatings.get('/get_company_review_tags', c => {
  const reviews = reviewsOf(c)
  // Ids are positions in `reviewTags` plus one: id 3 is read back as index 2 when reviews are
  // filtered. Tags that nobody used are dropped only after numbering, so the others keep their
  // ids.
  const tags = reviewTags.map((name, index) => ({ id: index + 1, name, count: reviews.filter(isTagged(name)).length }))
  return ok(c, { data: tags.filter(({ count }) => count > 0) })
})

/**
 * Without a name every review passes. That is how a request without `content_tag_id` gets them
 * all: its index is NaN, and no tag is found there.
 */
const isTagged = (name?: string) => (review: CompanyReview) => !name || review.tag === name

companyRatings.get('/get_company_reviews', c => {
  const { on_job, content_tag_id, top_review_id, suffix, timestamp = Date.now() } = c.var.params
  const wanted = reviewsOf(c)
    .filter(isTagged(reviewTags[Number(content_tag_id) - 1]))
    .filter(({ isOnJob }) => !on_job || isOnJob === (on_job === '1'))
    // Those written since the first page would move the others.
    .filter(review => (writtenOf(review)?.at ?? 0) <= Number(timestamp))
  // Folded reviews never mix with the open ones; the open list only tells how many there are, and
  // `suffix=fold` pages through them.
  const [folded, open] = partition(wanted, ({ isFolded }) => isFolded)
  const top = open.filter(review => String(writtenOf(review)?.id) === top_review_id)
  // A Set keeps the first of two equal entries, so the wanted review moves to the front without
  // showing twice: with C on top, A, B, C become C, A, B.
  const { items, ...rest } = pageOf(c, suffix === 'fold' ? folded : [...new Set([...top, ...open])])
  return ok(c, { feeds: items.map(review => reviewItem(c, review)), fold_count: folded.length, timestamp, ...rest })
})

companyRatings.get('/get_my_company_review_v3', c => {
  const { world, member } = c.var
  const own = reviewsBy(c)
  // Where they work, and two places where they did: under these names the host lets them write.
  const former = [...companies(world).keys()].filter(id => id !== member.company).slice(0, 2)
  // Members without a company are asked to rate nothing; others get at most three, less those
  // already rated.
  const toRate = member.company
    ? [member.company, ...former].filter(id => !own.some(({ company }) => company === id))
    : []
  return ok(c, {
    reviewed_list: own.map(review => reviewItem(c, review)),
    need_review_list: toRate.map(id => {
      const facts = companyFacts(world).get(id)
      return {
        webcid: String(id),
        cname: companies(world).get(id)?.name,
        logo: facts && logoOf(id, facts),
        scores: { total: 0 },
      }
    }),
    need_judge_exp: member.id === 1003 ? 1 : 0,
    work_exp_empty: member.company ? 0 : 1,
  })
})

companyRatings.post('/delete_company_review', c => {
  const { world, params } = c.var
  // Looks only among the member's own reviews, so the id of somebody else's gets the same error as
  // an unknown one.
  const review = reviewsBy(c).find(own => String(writtenOf(own)?.id) === params.review_id)
  if (!review) throw new ApiError(30404, '这条点评已经不在了')
  if (review.post) removePost(world, review.post)
  if (review.gossip) removeGossip(world, review.gossip)
  return ok(c)
})
