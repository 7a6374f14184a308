import type { FeedItem } from '@/page/record/feed/FeedItem'
import { markPlain, markTexts } from '@/page/search/request/markWords'
import type { ResultKind, SearchResultItem } from '@/page/search/request/searchRecords'

type Words = readonly string[] | undefined

/** A row with what draws it. The record itself stays as it came. */
export const row = <Kind extends ResultKind>(comp_card_type: Kind, item: object) =>
  ({ ...item, comp_card_type }) as SearchResultItem<Kind>

interface Named {
  id?: unknown
  webcid?: unknown
  name?: string
  stdname?: string
  fullname?: string
  position?: string
  company?: string
  title?: string
  text?: string
  summary?: string
  desc?: string
}

const markLink = ({ title, text, summary, desc, ...item }: Named, words: Words) => ({
  ...item,
  title: markPlain(title, words),
  text: markPlain(text, words),
  summary: markPlain(summary, words),
  desc: markPlain(desc, words),
})

/** What rows show of their words, by what draws them. */
const marks: Partial<Record<ResultKind, (item: Named, words: Words) => object>> = {
  job: (item, words) => ({
    ...item,
    ...('position' in item && { render_position: markPlain(item.position, words) }),
    ...('company' in item && { render_company: markPlain(item.company, words) }),
  }),
  company_account: (item, words) => ({
    ...item,
    id: item.id ?? item.webcid,
    highlightCompanyName: markPlain(item.name || item.stdname || item.fullname, words),
  }),
  article: markLink,
  theme: markLink,
  global_topic: (item, words) => ({
    ...item,
    highlight_name: markPlain(item.name, words, '<dref t=0 cs=#ff001f bf>'),
  }),
}

/** The same with its words marked, beside the plain ones. */
export const markedRow = <Kind extends ResultKind>(kind: Kind, item: object, words: Words) =>
  row(kind, marks[kind]?.(item, words) ?? item)

/** The words of a post stand in one of its blocks, or in the post itself. */
function wordsOf(item: FeedItem): (string | undefined)[] {
  const card = (item.style34 as { card?: object } | undefined)?.card
  const { title, text, desc } = (item.style1 ?? card ?? item.style49 ?? item) as Record<string, string | undefined>
  return [title, text, desc]
}

/** Posts have theirs beside the list. */
export const markPosts = (items: readonly object[], words: Words) =>
  markTexts(
    items.flatMap(item => wordsOf(item)),
    words,
  )
