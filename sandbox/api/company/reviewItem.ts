/*
 * Turns a rating into a feed item by taking the usual record of its post or gossip and adding the
 * score and the company's icon.
 */
import type { Context } from 'hono'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { companies } from '../../world/companies'
import type { CompanyReview } from '../../world/company/companyReviews'
import type { ApiEnv } from '../ApiEnv'
import { feedItem } from '../content/feedItem'
import { gossipRecord } from '../content/gossipRecord'
import { companyUrl } from '../pictures/urls'

/** A rating as lists get it: a post, or an anonymous one that lies in the list by itself. */
export function reviewItem({ var: { world, member } }: Context<ApiEnv>, review: CompanyReview): FeedItem {
  const { company, total, post, gossip } = review
  const company_review_detail = { webcid: String(company), company_name: companies(world).get(company)?.name, total }
  const tag = { icon: companyUrl(company) }
  // Gossip is looked at first and carries the additions at the top level; a post carries them
  // inside `style1`.
  if (gossip) return { ...gossipRecord(gossip, world, member), company_review_detail, tag } as FeedItem
  // A rating with neither text gives an empty item, so the list keeps its length.
  if (!post) return {}
  const item = feedItem(post, world, member)
  // Copies both levels, which keeps the other fields of `style1` beside the added ones.
  return { ...item, style1: { ...item.style1, company_review_detail, tag } } as FeedItem
}
