import { hearAll } from '@/core/events/broadcastOf'
import { askAndFollow, type Follow } from '@/core/list/Follow'
import { changeRecord } from '@/core/store/sharedRecord'
import type { ListUpdate } from '@/core/util/lists'
import { followJobs } from '@/page/job/card/followJobs'
import { profileUnlocked } from '@/page/member/notifyProfileUnlocked'
import { unlockProfile } from '@/page/member/unlockProfile'
import { followCompanies } from '@/page/network/followCompany'
import { followContacts } from '@/page/network/followContacts'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { isPost } from '@/page/search/list/SearchResultEntry'
import type { SearchResultItem } from '@/page/search/request/searchRecords'

/** Does to people in a list what `findAndUpdate` does in one in pages. */
export function changePeople(
  people: readonly ContactCardData[],
  { predict, update }: ListUpdate<ContactCardData>,
  extra = '',
) {
  for (const person of people) {
    if (predict(person)) changeRecord(person, () => Object.assign(person, update(person, extra)))
  }
}

const followPeople: Follow<ContactCardData> = change =>
  hearAll(
    followContacts(change),
    profileUnlocked.hear(({ id, trackable_token }) =>
      change(people => changePeople(people, unlockProfile({ id }), trackable_token)),
    ),
  )

/** By what draws them. */
const follows = {
  job: followJobs,
  contact: followPeople,
  company_account: followCompanies(),
} as Record<string, Follow<SearchResultItem>>

/** How rows that are no posts keep in step with other pages. Posts do so through their card stores. */
export const followRows: Follow<SearchResultItem> = change =>
  hearAll(
    ...Object.entries(follows).map(([kind, follow]) =>
      follow(apply => change(rows => apply(rows.filter(({ comp_card_type }) => comp_card_type === kind)))),
    ),
  )

interface Page {
  feeds: readonly SearchResultItem[]
  firstItem?: SearchResultItem
}

/** What the member does while a page is on its way stays as it is. */
export async function askWithResultNews<Found extends Page>(ask: () => Promise<Found>): Promise<Found> {
  const { page, feeds } = await askWithFeedNews(async () => {
    const page = await askAndFollow(ask, rowsOf, followRows)
    return { page, feeds: page.feeds.filter(isPost) as readonly FeedItem[] }
  })
  const left = new Set<object>(feeds)
  return { ...page, feeds: page.feeds.filter(row => !isPost(row) || left.has(row)) }
}

/** All rows, and the company that leads them. */
const rowsOf = ({ feeds, firstItem }: Page) => (firstItem ? [firstItem, ...feeds] : feeds)
