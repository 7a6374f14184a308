import { readMyCard } from '@/core/member/MyCard'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { type CompanyCardRecord, companyCardRecord } from '@/page/company/CompanyCardRecord'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'
import { type SearchCustomCard, searchCustomCard } from '@/page/member/searchMarketing'
import type { MarkedTexts } from '@/page/post/blocks/text/MarkedTexts'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { pings } from '@/page/record/feed/pings'
import { type Gossip, gossip } from '@/page/record/gossip/Gossip'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'
import { type GlobalTopic, globalTopic } from '@/page/record/topic/GlobalTopic'

// What lists of results are made of. What a search page shows before there is a word stands in `homeRecords`.

/** A text written by a machine, in pieces. Some hold links. */
export const aiSummary = listOf(record({ type: text, text, target: listOf(record({ text, schema: text })) }))
export type AISummary = Shaped<typeof aiSummary>

const companyFields = record({
  id,
  fullname: text,
  /** Of the web page that a tap opens. */
  web_title: text,
  /** How many members work there, such as "1.2万". */
  user_text: text,
  /** Open positions, and 1 when they show. */
  job_text: text,
  show_job: number,
  /** A ranking on which it stands, and its page. */
  brand_text: text,
  brand_target: text,
  select_content: record({ data: listOf(record({ title: text, content: text })), target: text }),
  highlight_content: record({ text, style1: record({ text }) }),
  imgUrl: text,
  company_search_geo: record({ ai_summary: aiSummary }),
  /** Its page. */
  target: text,
  config: record({ click_pings: pings, show_pings: pings }),
  /** It leads jobs, as the company that was searched for. */
  is_company_item: flag,
})

/** A company that was found. */
export interface CompanyResult extends CompanyCardRecord, Shaped<typeof companyFields> {
  /** Its name with the words marked. */
  highlightCompanyName?: string
}
export const companyResult: Shape<CompanyResult> = value => companyFields(companyCardRecord(value))

const isCompany = record({ is_company_item: flag })
const jobOrCompany: Shape<JobCardRecord | CompanyResult> = value =>
  isCompany(value)?.is_company_item ? companyResult(value) : jobCardRecord(value)

/** What is drawn as a title with a line, and opens its `target` or `schema`. */
export const linkResult = record(
  { id, title: text, text, summary: text, desc: text, target: text, schema: text },
  'title',
)
export interface LinkResult extends Shaped<typeof linkResult> {}

const content = record({ content_type: text, egid: id })

/** A post of either kind, or a topic. */
const communityItem: Shape<FeedItem & { content_type?: string }> = value => {
  const { content_type, egid } = content(value) ?? {}
  if (content_type === 'global_topic') return globalTopic(value) as FeedItem | undefined
  return content_type === 'gossip' || egid ? (gossip(value) as FeedItem | undefined) : feedItem(value)
}

/** What may stand among people and jobs, and is neither. */
const RN_CUSTOM_CARD_TYPES = [
  'text',
  'score',
  'img',
  'text_big_btn',
  'custom_adcard_zp',
  'recomment_contact_header',
  'recomment_job_header',
] as const
export const isCustomKind = (type?: unknown): type is (typeof RN_CUSTOM_CARD_TYPES)[number] =>
  RN_CUSTOM_CARD_TYPES.some(kind => kind === type)

const kind = record({ type: text })
const orCard =
  <Found>(shape: Shape<Found>): Shape<Found | SearchCustomCard> =>
  value =>
    isCustomKind(kind(value)?.type) ? searchCustomCard(value) : shape(value)

const paged = { remain: number, highlight_words: listOf(text), request_id: text }

const memberPicture = record({ img: text, height: number, btnText: text, target: text }, 'img')
export interface MemberPictureData extends Shaped<typeof memberPicture> {}

/** What the server answers, by the type of result. */
export const resultReplies = {
  /** With `is_company`, the company that leads them is what was searched for. */
  job: record({ ...paged, data: listOf(orCard(jobOrCompany)), is_company: flag }),
  qa: record({ ...paged, questions: listOf(feedItem) }),
  feed: record({ ...paged, feeds: listOf(feedItem) }),
  /** The key is that of a question to the member, how content he is. */
  company_account: record({ ...paged, companies: listOf(companyResult), satisfaction_key: text }),
  article: record({ ...paged, articles: listOf(linkResult) }),
  theme: record({ ...paged, themes: listOf(linkResult) }),
  gossip: record({ ...paged, data: listOf(gossip) }),
  /** Posts of either kind. */
  rt: record({ ...paged, data: listOf(feedItem) }),
  contact: record({
    ...paged,
    related_query_rec: listOf(text),
    data: record({
      contacts: listOf(orCard(contactCardData)),
      related_query_rec: listOf(text),
      new_search_tags: listOf(text),
      /** Ours: a picture of what a membership brings. */
      init_modal: memberPicture,
    }),
  }),
  global_topic: record({ ...paged, topics: listOf(globalTopic) }),
  community: record({ ...paged, data: listOf(communityItem) }),
  /** `sectionRecords` reads them. */
  everything: record({ ...paged, sections: asItCame<unknown>() }),
}
export type ResultType = keyof typeof resultReplies
export type ResultReply<Type extends ResultType = ResultType> = Shaped<(typeof resultReplies)[Type]>

const yes: Shape<boolean> = value => Boolean(flag(value))

/** What the people tab gets. */
export const contactSearchReply = record({
  total: number,
  remain: number,
  /** People follow whom the server recommends. */
  rec_remain: number,
  data: record({
    contacts: listOf(contactCardData),
    custom_card: listOf(searchCustomCard),
    highlight_words: listOf(text),
    /** The member who searches. */
    mycard: readMyCard,
    search_id: text,
    req_id: text,
    is_ktax: flag,
    has_unlock_contact_privilege: flag,
    new_search_tags: listOf(text),
    recruitInfo: record({ status: number }),
    is_potential_recruiter: flag,
    member_status: record({ get_user_type: record({ data: text }), match_try_member: record({ match: text }) }),
    company: companyResult,
    company_kp_card: record({ valid: number }),
    qu_info: record({ all_types: listOf(text) }),
    /** Ours: what decides where the advanced search leads. */
    advanced_search: record({
      isTalentFilter: yes,
      is_recruiter_style: yes,
      hasRecruiterOffer: yes,
      is_default_jump: yes,
    }),
    node_request_start: number,
    node_request_end: number,
  }),
})
export interface ContactSearchReply extends Shaped<typeof contactSearchReply> {}

export interface Course {
  id?: number | string
  md5hash?: string
  data?: { title?: string; subtitle?: string; target?: string }
}

/** Results of a kind that has no rows of its own. */
export interface SectionBlock {
  id: string
  topics?: readonly GlobalTopic[]
  courses?: readonly Course[]
  keywords?: readonly string[]
  highlight_words?: readonly string[]
}

/** The rows of a list, by what draws them. */
interface ResultKinds {
  /** Position and company come with the words marked, too. */
  job: JobCardRecord
  contact: ContactCardData
  company_account: CompanyResult
  feed: FeedItem
  gossip: Gossip
  article: LinkResult
  theme: LinkResult
  /** The name comes with the words marked, too. */
  global_topic: GlobalTopic & { highlight_name?: string }
  /** Asks the member how content he is. */
  score: { id: string; isCustom: true }
  text: SearchCustomCard
  img: SearchCustomCard
  text_big_btn: SearchCustomCard
  custom_adcard_zp: SearchCustomCard
  recomment_contact_header: SearchCustomCard
  recomment_job_header: SearchCustomCard
  /** Among something of every kind: what follows, and where there is more of it. */
  section_head: { id: string; title: string }
  section_more: { id: string; stype: string; moreText: string; target?: string }
  section_block: SectionBlock
}
export type ResultKind = keyof ResultKinds

export type SearchResultItem<Kind extends ResultKind = ResultKind> = {
  [Each in Kind]: ResultKinds[Each] & {
    comp_card_type: Each
    /** No line is drawn below it. */
    hide_flat_list_separator_line?: boolean
  }
}[Kind]

/** A page of results, ready to be shown. */
export interface SearchResultEnvelope {
  feeds: readonly SearchResultItem[]
  /** More pages follow. */
  remain: boolean
  highlight_words?: readonly string[]
  /** What the words of posts look like here. Their records stay as they came. */
  marked: MarkedTexts
  request_id?: string
  related_query_rec?: readonly string[]
  search_tags_key?: string
  search_tags?: readonly { show: string; param: string }[]
  /** The company that leads jobs, and whether it is what was searched for. */
  firstItem?: SearchResultItem<'company_account'>
  hasFirstItem?: boolean
  satisfaction_key?: string
  init_modal?: MemberPictureData
}
