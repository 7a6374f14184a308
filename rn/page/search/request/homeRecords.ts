import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { adRecord } from '@/page/record/ad/AdRecord'
import { contactCardData } from '@/page/record/person/ContactCardData'

// What a search page shows before there is a word, and while one is typed.

const boardItem = record(
  {
    show_text: filledText,
    /** What is searched for, unless it has a link. */
    query: text,
    type: text,
    is_ad: flag,
    link: text,
    /** The topic that is meant by the word. */
    etopic_id: id,
    showping: text,
    clickping: text,
    /** Addresses of pictures. The first stands behind the text. */
    icons: listOf(text),
    icon_desc: text,
    new_join_cnt: number,
    hot_rise_up: number,
  },
  'show_text',
)
export interface BoardItem extends Shaped<typeof boardItem> {}

const rankList = record({
  title: text,
  /** What its words are searched for as. */
  ptype: text,
  boards: listOf(boardItem),
  /** Names the view that stands in the place of the words. */
  custom_view: text,
})
export interface RankList extends Shaped<typeof rankList> {}

/** Services that make a member who looks for work easier to find. */
export const jobAccCard = record({
  accelerate_services: listOf(record({ name: text, logo: text, target: text }, 'name')),
})

const home = record({
  histories: record({ data: listOf(filledText) }),
  recs: record({ title: text, data: listOf(filledText) }),
  boards: record({ data: listOf(rankList) }),
  jobAccCard,
  ad: adRecord,
})

/** What the home of a search shows. */
export interface SearchHomeData extends Shaped<typeof home> {}

const entry = record({ type: filledText, data: asItCame<unknown>(), rank_list: asItCame<unknown>() }, 'type')
const entries = listOf(entry)

/** Some replies have a list of entries with a type, others a record of the same. */
const searchHomeData: Shape<SearchHomeData> = value => {
  const list = entries(value)
  if (!list) return home(value)
  const parts = list.map(part => {
    if (part.type === 'hots') return ['boards', { data: part.rank_list }]
    return [part.type, part.type === 'ad' || part.type === 'jobAccCard' ? part.data : part]
  })
  // Of several with a type the first counts.
  return home(Object.fromEntries(parts.reverse()))
}

/** The reply of any home: `readAs(searchHome)`. */
export const searchHome = record({ data: searchHomeData })

/** Whoever was looked at from a search, the last first. */
export const memberHistory = record({ history_card_list: listOf(contactCardData) })
export interface MemberHistory extends Shaped<typeof memberHistory> {}

const suggestion = record({
  id,
  /** What is searched for. */
  text,
  type: text,
  /** What is shown, marked. */
  showText: text,
  tag: text,
  description: text,
  avatar: text,
  new_join_cnt: number,
  /** Opens in the place of a search. */
  deeplink: text,
  sug_tag: listOf(text),
})
export interface Suggestion extends Shaped<typeof suggestion> {}
/** Two paths call the list in their own way. */
export const suggestions = record({ suggestions: listOf(suggestion), sugs: listOf(suggestion) })
