/*
 * Writes an anonymous post and files it among a company's ratings, provided the request's extra
 * information names the company. Without one, `addReview` writes nothing and returns undefined.
 */
import type { Context } from 'hono'
import { readJson } from '@/core/host/Json'
import { type CompanyReview, companyReviews, reviewTags } from '../../world/company/companyReviews'
import { gossips } from '../../world/gossip/gossips'
import type { ApiEnv } from '../ApiEnv'
import { addGossip } from '../content/addGossip'
import { ApiError } from '../reply'

interface Rating extends Partial<CompanyReview['scores']> {
  review_webcid?: string
  nickname?: string
  total?: number
  /** 1 for who works there now. */
  on_job?: number
}

/**
 * A rating rests on a post or on a gossip, and whoever wrote that is its author.
 */
export const reviewsBy = ({ var: { world, member } }: Context<ApiEnv>) =>
  companyReviews(world).filter(({ post, gossip }) => (post ?? gossip)?.author === member.id)

/** An anonymous post that rates a company stands among its ratings too. */
export function addReview(c: Context<ApiEnv>) {
  const { world, params } = c.var
  const { review_webcid, nickname, total = 0, on_job, ...scores } = readJson<Rating>(params.extra_infomation, {})
  if (!review_webcid) return
  const company = Number(review_webcid)
  // Checked before anything is written, so a refused second rating leaves no gossip behind.
  if (reviewsBy(c).some(review => review.company === company)) throw new ApiError(30501, '你已经点评过这家公司')

  // This has to come first: the rating below takes the gossip at the head of the list as the one
  // just written.
  const written = addGossip(c, nickname ?? '匿名同事')
  const { salary = 0, team = 0, development = 0, happiness = 0 } = scores
  companyReviews(world).unshift({
    company,
    total,
    scores: { salary, team, development, happiness },
    isOnJob: on_job === 1,
    tag: reviewTags.find(tag => params.text?.includes(tag)) ?? '',
    isFolded: false,
    gossip: gossips(world)[0],
  })
  return written
}
