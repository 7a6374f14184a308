import { uniqBy } from 'es-toolkit'
import { getItemCustomPings } from '@/core/tracking/processPings'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { markPlain, markTexts } from '@/page/search/request/markWords'
import { processCommunitySearchListData } from '@/page/search/request/processCommunityResult'
import type {
  CompanyResult,
  LinkResult,
  ResultKind,
  ResultReply,
  ResultType,
  SearchResultEnvelope,
  SearchResultItem,
} from '@/page/search/request/searchRecords'

/** What a list shows already: an entry with the record, or the record itself. */
export type ShownEntry = { id?: unknown; data?: { id?: unknown } }

type Reply<Type extends ResultType> = Partial<ResultReply<Type>>

const idOf = ({ id }: { id?: unknown }) => (id || id === 0 ? String(id) : undefined)

/** Rows that the list has not got yet, each once. */
function withoutShown(feeds: readonly SearchResultItem[], shown: readonly ShownEntry[]) {
  const known = new Set(shown.flatMap(entry => [idOf(entry), idOf(entry.data ?? {})]).filter(Boolean))
  const isNew = (item: SearchResultItem) => idOf(item) !== undefined && !known.has(idOf(item))
  return uniqBy(shown.length > 0 ? feeds.filter(isNew) : feeds, item => idOf(item))
}

const envelopeOf = (
  { remain, highlight_words, request_id }: Reply<ResultType>,
  feeds: readonly SearchResultItem[],
  shown: readonly ShownEntry[],
  marked: SearchResultEnvelope['marked'] = new Map(),
): SearchResultEnvelope => ({
  ...{ highlight_words, request_id, marked },
  feeds: withoutShown(feeds, shown),
  remain: Boolean(remain),
})

/** A row with what draws it. The record itself stays as it came. */
const row = <Kind extends ResultKind>(comp_card_type: Kind, item: object) =>
  ({ ...item, comp_card_type }) as SearchResultItem<Kind>

/** Where the list asks how content the member is. */
const scoreRow = () => {
  const id = `score_${Date.now()}`
  return row('score', { id, react_key: id, type: 'score', isCustom: true })
}

const withScore = (feeds: readonly SearchResultItem[], isFirst = false, place = feeds.length) =>
  isFirst && feeds.length > 0 ? [...feeds.slice(0, place), scoreRow(), ...feeds.slice(place)] : feeds

/** The words of a post stand in one of its blocks, or in the post itself. */
function wordsOf(item: FeedItem): (string | undefined)[] {
  const card = (item.style34 as { card?: object } | undefined)?.card
  const { title, text, desc } = (item.style1 ?? card ?? item.style49 ?? item) as Record<string, string | undefined>
  return [title, text, desc]
}

const markPosts = (items: readonly object[], words?: readonly string[]) =>
  markTexts(
    items.flatMap(item => wordsOf(item)),
    words,
  )

export function processJobSearchListData(reply: Reply<'job'>, shown: readonly ShownEntry[] = [], isFirst = false) {
  const { data = [], highlight_words: words, is_company } = reply
  const rows = data.map(item =>
    'is_company_item' in item && item.is_company_item
      ? row('company_account', item)
      : row('job', {
          ...item,
          ...('position' in item && { render_position: markPlain(item.position, words) }),
          ...('company' in item && { render_company: markPlain(item.company, words) }),
        }),
  )
  const envelope = envelopeOf(reply, withScore(rows, isFirst), shown)
  const [first, ...feeds] = envelope.feeds
  if (first?.comp_card_type !== 'company_account') return envelope
  return { ...envelope, feeds, firstItem: first as CompanyResult, hasFirstItem: Boolean(is_company) }
}

export const processQaSearchListData = (reply: Reply<'qa'>, shown: readonly ShownEntry[] = []) => {
  const { questions = [], highlight_words } = reply
  const rows = questions.map(item => row('feed', item))
  return envelopeOf(reply, rows, shown, markPosts(questions, highlight_words))
}

export function processFeedSearchListData(reply: Reply<'feed'>, shown: readonly ShownEntry[] = []) {
  const feeds = getItemCustomPings(reply.feeds, 'search_result_feedlist')
  const rows = feeds.map(item => row('feed', item))
  return envelopeOf(reply, rows, shown, markPosts(feeds, reply.highlight_words))
}

export function processGossipSearchListData(
  reply: Reply<'gossip'>,
  shown: readonly ShownEntry[] = [],
  isFirst = false,
) {
  const data = getItemCustomPings(reply.data, 'search_result_gossiplist')
  const rows = data.map(item => row('gossip', item))
  return envelopeOf(reply, withScore(rows, isFirst, 10), shown, markPosts(data, reply.highlight_words))
}

export function processRtSearchListData(reply: Reply<'rt'>, shown: readonly ShownEntry[] = []) {
  const data = getItemCustomPings(reply.data, 'search_result_recent')
  const rows = data.map(item => row((item as { content_type?: 'gossip' }).content_type || 'feed', item))
  return envelopeOf(reply, rows, shown, markPosts(data, reply.highlight_words))
}

export function processCompanySearchListData(reply: Reply<'company_account'>, shown: readonly ShownEntry[] = []) {
  const { companies = [], highlight_words, satisfaction_key } = reply
  const rows = companies.map(item => {
    const name = item.name || item.stdname || item.fullname
    return row('company_account', {
      ...item,
      id: item.id ?? item.webcid,
      highlightCompanyName: markPlain(name, highlight_words),
    })
  })
  return { ...envelopeOf(reply, rows, shown), satisfaction_key }
}

/** Titles and lines of articles and themes. */
const markLinks = (items: readonly LinkResult[] = [], words?: readonly string[]) =>
  items.map(({ title, text, summary, desc, ...item }) => ({
    ...item,
    title: markPlain(title, words),
    text: markPlain(text, words),
    summary: markPlain(summary, words),
    desc: markPlain(desc, words),
  }))

export function processArticleSearchListData(reply: Reply<'article'>, shown: readonly ShownEntry[] = []) {
  const articles = markLinks(reply.articles, reply.highlight_words)
  return envelopeOf(
    reply,
    articles.map(item => row('article', item)),
    shown,
  )
}

export function processThemeSearchListData(reply: Reply<'theme'>, shown: readonly ShownEntry[] = []) {
  const themes = markLinks(reply.themes, reply.highlight_words)
  return envelopeOf(
    reply,
    themes.map(item => row('theme', item)),
    shown,
  )
}

export function processTopicSearchListData(reply: Reply<'global_topic'>, shown: readonly ShownEntry[] = []) {
  const { topics = [], highlight_words } = reply
  const mark = (name?: string) => markPlain(name, highlight_words, '<dref t=0 cs=#ff001f bf>')
  const rows = topics.map(item => row('global_topic', { ...item, highlight_name: mark(item.name) }))
  return envelopeOf(reply, rows, shown)
}

/** Nobody found answers no envelope. */
export function processContactSearchListData(
  reply: Reply<'contact'>,
  shown: readonly ShownEntry[] = [],
  isFirst = false,
): SearchResultEnvelope | undefined {
  const { contacts = [], new_search_tags: tags = [], related_query_rec = [] } = reply.data ?? {}
  if (contacts.length === 0) return undefined
  const rows = contacts.map(contact => {
    const type = (contact as { type?: ResultKind }).type ?? 'contact'
    return row(type, { ...contact, contact, listData: reply.data })
  })
  const hasPeople = rows.some(({ comp_card_type }) => comp_card_type !== 'recomment_contact_header')
  return {
    ...envelopeOf(reply, withScore(rows, isFirst && hasPeople), shown),
    related_query_rec: reply.related_query_rec ?? related_query_rec,
    ...(tags.length > 0 && {
      search_tags_key: 'search_tag',
      search_tags: tags.map(tag => ({ show: tag, param: tag })),
    }),
  }
}

const processors = {
  job: processJobSearchListData,
  qa: processQaSearchListData,
  feed: processFeedSearchListData,
  company_account: processCompanySearchListData,
  article: processArticleSearchListData,
  theme: processThemeSearchListData,
  gossip: processGossipSearchListData,
  rt: processRtSearchListData,
  contact: processContactSearchListData,
  global_topic: processTopicSearchListData,
  community: processCommunitySearchListData,
}

type Process = (reply: object, shown?: readonly ShownEntry[], isFirst?: boolean) => SearchResultEnvelope | undefined

/** What a list shows of an answer, beside what it shows already. */
export const processApiListByPtype = (
  ptype: ResultType,
  reply: object,
  shown: readonly ShownEntry[] = [],
  isFirst = false,
) => (processors[ptype] as Process)(reply, shown, isFirst)
