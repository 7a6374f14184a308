/*
 * Turns a server answer into the envelope a list shows, with one processor per result type, picked
 * by `processApiListByPtype`. The processors here tag records as rows, some add a score row on the
 * first page, and `envelopeOf` then drops what repeats or is shown already. Marks of posts travel
 * in `marked`, while other kinds get theirs in the row. Nothing is remembered between pages, so
 * the caller must pass what its list holds.
 */
import { uniqBy } from 'es-toolkit'
import { getItemCustomPings } from '@/core/tracking/processPings'
import { markedRow, markPosts, row } from '@/page/search/request/markRows'
import { processCommunitySearchListData } from '@/page/search/request/processCommunityResult'
import { processEverythingSearchListData } from '@/page/search/request/processEverythingResult'
import {
  isCustomKind,
  type ResultKind,
  type ResultReply,
  type ResultType,
  type SearchResultEnvelope,
  type SearchResultItem,
} from '@/page/search/request/searchRecords'

/** What a list shows already: an entry with the record, or the record itself. */
type ShownEntry = { id?: unknown; data?: { id?: unknown } }

type Reply<Type extends ResultType> = Partial<ResultReply<Type>>

/**
 * Numbers and strings compare alike, so 7 and "7" are one id. 0 counts as an id, while an empty
 * string or null gives undefined.
 */
const idOf = ({ id }: { id?: unknown }) => (id || id === 0 ? String(id) : undefined)

/** Rows that the list has not got yet, each once. */
function withoutShown(feeds: readonly SearchResultItem[], shown: readonly ShownEntry[]) {
  // An entry may wrap its record under another id, so both ids count as shown.
  const known = new Set(shown.flatMap(entry => [idOf(entry), idOf(entry.data ?? {})]).filter(Boolean))
  // A row without an id cannot be compared, so it is left out once the list shows anything. On an
  // empty list such rows share the key undefined, and `uniqBy` keeps the first of them.
  const isNew = (item: SearchResultItem) => idOf(item) !== undefined && !known.has(idOf(item))
  return uniqBy(shown.length > 0 ? feeds.filter(isNew) : feeds, item => idOf(item))
}

/**
 * Takes only the fields that answers have in common; whatever else a type brings must be added by
 * its processor. `marked` stays an empty map for kinds whose rows hold their marks themselves.
 */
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

/** Where the list asks how content the member is. */
const scoreRow = () => {
  // The time sets it apart from score rows of earlier loads. Without an id `withoutShown` would
  // drop it from a list that shows something.
  const id = `score_${Date.now()}`
  return row('score', { id, react_key: id, type: 'score', isCustom: true })
}

/**
 * A place beyond the end means the end: with place 10, twelve rows become ten, the score, then
 * two, and four rows become four and the score. Later pages and empty ones get none.
 */
const withScore = (feeds: readonly SearchResultItem[], isFirst = false, place = feeds.length) =>
  isFirst && feeds.length > 0 ? [...feeds.slice(0, place), scoreRow(), ...feeds.slice(place)] : feeds

/** Cards among people and jobs say themselves what draws them. */
function kindOf<Kind extends ResultKind>(item: object, usual: Kind) {
  const { type } = item as { type?: string }
  return isCustomKind(type) ? type : usual
}

export function processJobSearchListData(reply: Reply<'job'>, shown: readonly ShownEntry[] = [], isFirst = false) {
  const { data = [], highlight_words: words, is_company } = reply
  const rows = data.map(item =>
    'is_company_item' in item && item.is_company_item
      ? row('company_account', item)
      : markedRow(kindOf(item, 'job'), item, words),
  )
  const envelope = envelopeOf(reply, withScore(rows, isFirst), shown)
  // Looked for only after shown rows are gone. A company at the head leaves `feeds` and becomes
  // `firstItem`; further companies stay among the rows.
  const [first, ...feeds] = envelope.feeds
  if (first?.comp_card_type !== 'company_account') return envelope
  return { ...envelope, feeds, firstItem: first, hasFirstItem: Boolean(is_company) }
}

export const processQaSearchListData = (reply: Reply<'qa'>, shown: readonly ShownEntry[] = []) => {
  const { questions = [], highlight_words } = reply
  const rows = questions.map(item => row('feed', item))
  return envelopeOf(reply, rows, shown, markPosts(questions, highlight_words))
}

export function processFeedSearchListData(reply: Reply<'feed'>, shown: readonly ShownEntry[] = []) {
  const feeds = getItemCustomPings(reply.feeds, 'search_result_feedlist')
  const rows = feeds.map(item => row('feed', item))
  // Made from all posts of the answer, so `marked` may also hold texts of rows that were left out
  // as shown.
  return envelopeOf(reply, rows, shown, markPosts(feeds, reply.highlight_words))
}

export function processGossipSearchListData(
  reply: Reply<'gossip'>,
  shown: readonly ShownEntry[] = [],
  isFirst = false,
) {
  const data = getItemCustomPings(reply.data, 'search_result_gossiplist')
  const rows = data.map(item => row('gossip', item))
  // The ten are counted before shown rows are dropped, so fewer than ten may stand above the score
  // in the end.
  return envelopeOf(reply, withScore(rows, isFirst, 10), shown, markPosts(data, reply.highlight_words))
}

export function processRtSearchListData(reply: Reply<'rt'>, shown: readonly ShownEntry[] = []) {
  const data = getItemCustomPings(reply.data, 'search_result_recent')
  // Posts of both kinds come mixed, and each names its own. A missing or empty kind counts as a
  // feed post.
  const rows = data.map(item => row((item as { content_type?: 'gossip' }).content_type || 'feed', item))
  return envelopeOf(reply, rows, shown, markPosts(data, reply.highlight_words))
}

export function processCompanySearchListData(reply: Reply<'company_account'>, shown: readonly ShownEntry[] = []) {
  const { companies = [], highlight_words, satisfaction_key } = reply
  const rows = companies.map(item => markedRow('company_account', item, highlight_words))
  return { ...envelopeOf(reply, rows, shown), satisfaction_key }
}

export const processArticleSearchListData = (reply: Reply<'article'>, shown: readonly ShownEntry[] = []) => {
  const { articles = [], highlight_words } = reply
  const rows = articles.map(item => markedRow('article', item, highlight_words))
  return envelopeOf(reply, rows, shown)
}

export const processThemeSearchListData = (reply: Reply<'theme'>, shown: readonly ShownEntry[] = []) => {
  const { themes = [], highlight_words } = reply
  const rows = themes.map(item => markedRow('theme', item, highlight_words))
  return envelopeOf(reply, rows, shown)
}

export const processTopicSearchListData = (reply: Reply<'global_topic'>, shown: readonly ShownEntry[] = []) => {
  const { topics = [], highlight_words } = reply
  const rows = topics.map(item => markedRow('global_topic', item, highlight_words))
  return envelopeOf(reply, rows, shown)
}

/** Nobody found answers no envelope. */
export function processContactSearchListData(
  reply: Reply<'contact'>,
  shown: readonly ShownEntry[] = [],
  isFirst = false,
): SearchResultEnvelope | undefined {
  // The people lie one level deeper, in `data`, while `remain` and the words to mark are read from
  // the reply itself.
  const { contacts = [], new_search_tags: tags = [], related_query_rec = [], init_modal } = reply.data ?? {}
  if (contacts.length === 0) return undefined
  // Besides its own fields a row gets the untouched record as `contact` and the whole `data` as
  // `listData`.
  const rows = contacts.map(contact => row(kindOf(contact, 'contact'), { ...contact, contact, listData: reply.data }))
  // A header alone is not a result: if it is the only row, no score is asked for.
  const hasPeople = rows.some(({ comp_card_type }) => comp_card_type !== 'recomment_contact_header')
  // Related queries beside `data` win over those within it, even as an empty list. Without tags
  // both tag fields are absent, not empty.
  return {
    ...envelopeOf(reply, withScore(rows, isFirst && hasPeople), shown),
    related_query_rec: reply.related_query_rec ?? related_query_rec,
    init_modal,
    ...(tags.length > 0 && {
      search_tags_key: 'search_tag',
      search_tags: tags.map(tag => ({ show: tag, param: tag })),
    }),
  }
}

/**
 * Must have an entry for each result type, or its answers pass through unprocessed. Those that
 * ignore `shown` or `isFirst` simply declare fewer parameters.
 */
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
  everything: processEverythingSearchListData,
}

/**
 * One signature for all processors, as the type of reply is known only by the key. The cast gives
 * up checking that key and reply belong together.
 */
type Process = (reply: object, shown?: readonly ShownEntry[], isFirst?: boolean) => SearchResultEnvelope | undefined

/** What a list shows of an answer, beside what it shows already. That to an unknown type stays as it came. */
export function processApiListByPtype(
  ptype: ResultType,
  reply: object,
  shown: readonly ShownEntry[] = [],
  isFirst = false,
) {
  // May be undefined despite the type of `ptype`, since a string from outside can be cast to it.
  // The reply is then returned as the same object, with no rows tagged and none dropped.
  const process = processors[ptype] as Process | undefined
  return process ? process(reply, shown, isFirst) : (reply as SearchResultEnvelope)
}
