/*
 * Flattens an answer of many sections into one list: for each section a title if it has one, then
 * its items or a single block, then a row to more if there is a text for it. Posts are gathered
 * from the same sections for `marked`, beside the rows. It ignores what is shown already and ends
 * the list with `remain` false.
 */
import { markedRow, markPosts, row } from '@/page/search/request/markRows'
import type { ResultReply, SearchResultEnvelope, SearchResultItem } from '@/page/search/request/searchRecords'
import { sections } from '@/page/search/request/sectionRecords'

type Reply = Partial<ResultReply<'everything'>>
type Section = NonNullable<ReturnType<typeof sections>>[number]

/** People have lines of their own. */
const hasLine = ({ comp_card_type }: SearchResultItem) => comp_card_type !== 'contact'

/** A few results of every kind in one list, each under its title and above the way to more. */
export function processEverythingSearchListData(reply: Reply): SearchResultEnvelope {
  const { highlight_words } = reply
  const found = sections(reply.sections) ?? []
  return {
    highlight_words,
    remain: false,
    feeds: found.flatMap(section => rowsOf(section, highlight_words)),
    marked: markPosts(
      found.flatMap(({ list = [] }) => list.filter(({ comp_card_type }) => postKinds.includes(comp_card_type))),
      highlight_words,
    ),
  }
}

const postKinds = ['feed', 'gossip']

function rowsOf({ stype, title, more_text, target, ...found }: Section, words?: readonly string[]) {
  const { list = [], courses = [], keywords = [] } = found
  const topics = stype === 'global_topic' ? list : []
  // Topics get no rows of their own: the slice skips the whole list, so `rows` stays empty and the
  // block below carries them.
  const rows = list.slice(topics.length).map((item, place, { length }) => {
    const marked = markedRow(item.comp_card_type, item, words)
    // The last row drops its line: of three articles the first two keep theirs, while a contact
    // drops it at any place.
    return hasLine(marked) && place < length - 1 ? marked : { ...marked, hide_flat_list_separator_line: true }
  })
  // Without this, an empty section would still show its title and an empty block.
  if (list.length + courses.length + keywords.length === 0) return []
  const block = { id: stype, topics, courses, keywords, highlight_words: words }
  return [
    // Related words have a title within their box.
    ...(title && keywords.length === 0 ? [row('section_head', { ...bare, id: stype, title })] : []),
    ...(rows.length > 0 ? rows : [row('section_block', { ...bare, ...block })]),
    ...(more_text ? [row('section_more', { ...bare, id: stype, stype, moreText: more_text, target })] : []),
  ] as SearchResultItem[]
}

const bare = { hide_flat_list_separator_line: true }
