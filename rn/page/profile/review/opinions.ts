/*
 * Fetches the mixed list of impressions and reviews, one page at a time, and names both lists for
 * the records. Callers tell the two kinds apart with isImpression, and pass the returned number
 * back in to get the next page.
 */
import type { PageContextValue } from '@/core/page/PageContext'
import { profileFetcher } from '@/page/person/data/profileFetcher'
import { relationPath } from '@/page/person/data/relationPath'
import { type Review, reviewPage } from '@/page/person/data/useFetchCommentList'
import { impressions } from '@/page/person/data/useFetchImpressionTags'
import { type FriendsImpression, groupByFriend } from '@/page/profile/impression/FriendsImpression'

/** How the records name the two lists. */
export const eventNames = {
  received: 'profile_friends_comment_list',
  given: 'profile_friends_comment_by_list',
} as const

export type Opinion = Review | FriendsImpression

/**
 * The presence of the key decides, whatever its value, so a review must never carry it.
 */
export const isImpression = (opinion: Opinion): opinion is FriendsImpression => 'isImpressionTag' in opinion

type Page = Pick<PageContextValue, 'req' | 'auth_info'>

const askImpressions = (page: Page) =>
  profileFetcher(relationPath(page, 'top_impression_tags')).then(
    answer => groupByFriend(impressions(answer) ?? []),
    // The reviews are worth reading without them.
    () => [],
  )

/** A page of what friends think of the member: first the impressions, then the reviews. */
export async function fetchOpinions(context: Page, page: number, isByMember = false) {
  const params = { page, count: 10, isGetSentList: Number(isByMember), jsononly: 1, from: isByMember ? 'sent' : 'list' }
  // Impressions come with page 0 of the received list alone, or they would repeat on each page. If
  // the reviews fail, the whole call fails.
  const [tags, answer] = await Promise.all([
    page === 0 && !isByMember ? askImpressions(context) : [],
    profileFetcher(relationPath(context, 'comment_list', params)).then(reviewPage),
  ])
  const list: Opinion[] = [...tags, ...(answer?.evaluation_list ?? [])]
  return [{ list, remain: answer?.remain }, page + 1] as const
}
