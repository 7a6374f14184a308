import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { asItCame, filledText, id, listOf, number, text } from '@/core/record/values'
import { jobCardRecord } from '@/page/job/JobCardRecord'
import { feedItem } from '@/page/record/feed/FeedItem'
import { gossip } from '@/page/record/gossip/Gossip'
import { contactCardData } from '@/page/record/person/ContactCardData'
import { globalTopic } from '@/page/record/topic/GlobalTopic'
import { jobAccCard } from '@/page/search/request/homeRecords'
import { companyResult, linkResult, type SearchResultItem } from '@/page/search/request/searchRecords'

const rows = {
  job: jobCardRecord,
  contact: contactCardData,
  company_account: companyResult,
  feed: feedItem,
  gossip,
  article: linkResult,
  theme: linkResult,
  global_topic: globalTopic,
}

const kind = record({ comp_card_type: filledText }, 'comp_card_type')

/** A row of any kind, which says itself what draws it. */
const anyRow: Shape<SearchResultItem> = value => {
  const type = kind(value)?.comp_card_type ?? ''
  const shape = Object.hasOwn(rows, type) ? (rows[type as keyof typeof rows] as Shape<unknown>) : undefined
  return shape?.(value) as SearchResultItem | undefined
}

const course = record({ id, md5hash: text, data: record({ title: text, subtitle: text, target: text }) })

const section = record(
  {
    /** What is searched for under "more". Two kinds have rows of their own: "course" and "related". */
    stype: filledText,
    title: text,
    more_text: text,
    /** Of a kind without a tab. */
    target: text,
    list: listOf(anyRow),
    courses: listOf(course),
    keywords: listOf(filledText),
  },
  'stype',
)

/** A few results of one kind each. */
export const sections = listOf(section)

/** What the page that searches for jobs gets. */
export const smallJobsReply = record({
  data: listOf(jobCardRecord),
  remain: number,
  highlight_words: listOf(text),
  user: asItCame<object>(),
  accelerate_card: jobAccCard,
})
