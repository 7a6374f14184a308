import { askAndFollow, type Follow } from '@/core/list/Follow'
import { followJobs } from '@/page/job/card/followJobs'
import { followCompanies } from '@/page/network/followCompany'
import { followContacts } from '@/page/network/followContacts'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { SearchResultItem } from '@/page/search/request/searchRecords'

/** How rows that are no posts keep in step with other pages. Posts do so through their card stores. */
const follows = {
  job: followJobs,
  contact: followContacts,
  company_account: followCompanies(),
} as Partial<Record<string, Follow<SearchResultItem>>>

export const followRows = (ptype: string): Follow<SearchResultItem> => follows[ptype] ?? (() => () => {})

/** What the member does while a page is on its way stays as it is. */
export function askWithNewsOf<Page extends { feeds: readonly SearchResultItem[] }>(
  ptype: string,
  ask: () => Promise<Page>,
) {
  if (follows[ptype]) return askAndFollow(ask, ({ feeds }) => feeds, follows[ptype])
  return askWithFeedNews(ask as unknown as () => Promise<{ feeds: readonly FeedItem[] }>) as unknown as Promise<Page>
}
