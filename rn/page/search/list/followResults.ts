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

/** How rows that are no posts keep in step with other pages. Posts do so through their card stores. */
const follows = {
  job: followJobs,
  contact: followPeople,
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
