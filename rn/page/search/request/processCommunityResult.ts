import { uniqBy } from 'es-toolkit'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isFeed } from '@/page/record/feed/getCardType'
import { markPlain, markTexts } from '@/page/search/request/markWords'
import type { ResultReply, SearchResultEnvelope, SearchResultItem } from '@/page/search/request/searchRecords'

/** A comment in which a word was found, and the words of what it belongs to. */
const found = record({ title: text, text, search_comment_info: record({ rt: text }) })

/** A comment in which a word was found. */
export const commentOf = (item: object) => found(cardOf(item))?.search_comment_info?.rt

const isGossip = ({ content_type, egid }: { content_type?: string; egid?: unknown }) =>
  content_type === 'gossip' || Boolean(egid)

/** What the words of an item belong to. */
const cardOf = (item: FeedItem) =>
  isGossip(item) ? item : (item.style1 ?? (item.style34 as { card?: object } | undefined)?.card ?? item)

function textsOf(item: FeedItem) {
  if (!isGossip(item) && !isFeed(item)) return []
  const { title, text, search_comment_info } = found(cardOf(item)) ?? {}
  return [title, text, search_comment_info?.rt]
}

type Named = Partial<Record<'id' | 'egid' | 'uuid' | 'hash', unknown>>
const nameOf = ({ id, egid, uuid, hash }: Named) => [id, egid, uuid, hash].find(name => name)

type Reply = Partial<ResultReply<'community'>>

/** A page of what the community says. A long first one asks at its end how content the member is. */
export function processCommunitySearchResult({ data = [], highlight_words: words, ...reply }: Reply, page = 0) {
  const rows = data.map(item => {
    const row = { ...item, id: String(nameOf(item) ?? '') }
    if (item.content_type === 'global_topic') {
      const highlight_name = markPlain((item as { name?: string }).name, words)
      return { ...row, highlight_name, comp_card_type: 'global_topic' }
    }
    return { ...row, comp_card_type: isGossip(item) ? 'gossip' : 'feed' }
  }) as SearchResultItem[]
  const score = { id: 'score_module', type: 'score', isCustom: true, comp_card_type: 'score' } as const
  return {
    ...reply,
    highlight_words: words,
    data: page === 0 && rows.length > 9 ? [...rows, score] : rows,
    marked: markTexts(
      data.flatMap(item => textsOf(item)),
      words,
    ),
  }
}

const keyOf = ({ comp_card_type, id }: SearchResultItem) => `${comp_card_type} ${id}`

/** The same as a list takes it: without what it shows already. */
export function processCommunitySearchListData(
  reply: Reply,
  shown: readonly { data?: object }[] = [],
  isFirst = false,
): SearchResultEnvelope {
  const { data, remain, ...page } = processCommunitySearchResult(reply, isFirst ? 0 : 1)
  const known = new Set(shown.map(({ data }) => keyOf(data as SearchResultItem)))
  return { ...page, feeds: uniqBy(data, keyOf).filter(item => !known.has(keyOf(item))), remain: Boolean(remain) }
}
