import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { showcaseSummary } from '@/page/record/person/showcaseSummary'

/** A record that says nothing would leave an empty place on the card. */
const ifIt =
  <T>(says: (read: T) => unknown, shape: Shape<T>): Shape<T> =>
  value => {
    const read = shape(value)
    return read && says(read) ? read : undefined
  }

const light = record({ lightid: number, lightspot: text })

/** What speaks for a person, for this viewer. */
export interface Light extends Shaped<typeof light> {}

const givenLockStyle = record({ type: text, text })

const lockStyle: typeof givenLockStyle = value => {
  const style = givenLockStyle(value)
  return style && !style.type ? { ...style, type: 'default' } : style
}

const tag = record({
  text,
  /** A picture after the text, and its size in its own pixels. */
  url: text,
  style: record({ width: number, height: number }),
  /** Where a tap leads. */
  target: text,
  /** Faces before the text. */
  avatars: listOf(text),
  /** The heavier ones come first. */
  weight: number,
  /** Those that lead to the people of the tag have its name here, and the way there as `url`. */
  tag_text: text,
  tag_type: text,
  query_param: text,
})

/** A small tag under a person. */
export interface CardTag extends Shaped<typeof tag> {}

/** Some lists send only the words. */
const anyTag: typeof tag = value => tag(typeof value === 'string' ? { text: value } : value)

/** Who was searched for, with what was found marked. */
const found = record({ name: text, company_position: text, highlight_list: listOf(text) })

/** Whether a membership may open somebody much sought after, and how often still. The count may be a text. */
const talentEquity = record({ has_right: flag, left_num: id })

const card = record({
  id,
  /** The encoded id, by which people are asked to be friends. */
  ktid: filledText,
  encode_ktid: text,
  name: text,
  avatar: text,
  avatar_large: text,
  /** The photo's own number or text; above 0 when there is one. */
  figure: id,
  company: text,
  position: text,
  /** Both in one line, as some pages hand them over. */
  career: text,
  /** A company that the viewer has worked for too; it stands in the place of `company`. */
  common_company: text,
  /** 2 for a position of former days. */
  identity_type: number,
  /** The role in a market: 1 offers, 2 wants, 3 recruits, 4 looks for work. */
  ai_tag_identity: number,
  profession: text,
  major: text,
  rank: number,
  title: text,
  judge: number,
  position_judge: number,
  status: number,
  /** 0 for the viewer, 1 for a friend; larger ones are farther. */
  dist: number,
  /** How close a friend is, from 1 to 3; from 2 on both see one another's phone number. */
  lv: number,
  /** 1 once the viewer has collected the person. */
  is_co: number,
  /** Friends in common. */
  cmf: number,
  /** What joins the two, such as "同事，校友". */
  relations: text,
  rel_id: id,
  same_tag: text,
  lightdata: listOf(light),
  /** Further ones; some lists do something when they are tapped. */
  lightdata_v2: listOf(ifIt(({ lightspot }) => lightspot, light)),
  lightgroup: text,
  highlight_info: ifIt(({ name, company_position }) => (name ?? company_position) !== undefined, found),
  abstract: text,
  /** What a list says below the person. */
  text,
  major_tag: text,
  /** Whom or what the person looks for. */
  one_word_demand: text,
  showcase: showcaseSummary,
  new_tags: listOf(ifIt(({ text, tag_text, url }) => text || tag_text || url, anyTag)),
  /** Shown of paying members alone. */
  one_sentence: text,
  /** 1 while a membership lasts, and its kind. */
  mem_st: number,
  mem_id: number,
  vip_status: number,
  vip_level: number,
  /** Seconds since the person was here, and how to word them. */
  login_time: number,
  login_time_type: filledText,
  login_time_text: text,
  name_after_active_time: text,
  login_tip: text,
  is_online: flag,
  /** The details need a membership. */
  lock: flag,
  origin_lock: flag,
  /** Shown to members with a verified job alone, not even to who pays. */
  judge_work_lock: flag,
  /** 0 for somebody new whom the viewer has not seen yet. */
  read_status: number,
  /** How the lock of somebody who was searched for looks, and what it says. */
  lock_style: lockStyle,
  show_visit_block: flag,
  /** 1 once a fast contact was sent. */
  is_fc: number,
  is_send_direct_chat: flag,
  /** 1 or 2 once the viewer has asked to be friends. */
  done: number,
  risk_text: text,
  is_search_contact: flag,

  // Of people who were searched for.
  rec_type: text,
  /** Out of the member's reach: the card is locked. */
  outofrel: flag,
  /** 1 while somebody much sought after is hidden, and what of him. */
  show_high_talent_block: number,
  show_enterprise_block: number,
  /** Beyond the member's reach: 1 for who is found by recruiters alone, 2 for who can be unlocked. */
  high_talent_block: number,
  blur_name: flag,
  blur_avatar: flag,
  blur_base: flag,
  blur_position: flag,
  high_talent_equity: talentEquity,
  item_resource_agreement: record({ type: text, high_talent_equity: talentEquity }),
  desc_lines: listOf(record({ text, pingData: asItCame<Record<string, unknown>>() })),
  /** What stands between the two in their chat; 0 for nothing. */
  is_chat_before: number,
  /** What the search tells of all whom it found. */
  listData: asItCame<Record<string, unknown>>(),

  /** Go into the records of a locked card. */
  tags_ping: asItCame<unknown>(),

  search_order: number,
  search_qs: text,
  uuid: text,
  hash: text,
  trackable_token: text,
  load_id: text,
})

/** A person, as every list of people gets one. All fields may be missing: a card shows what is there. */
export interface ContactCardData extends Shaped<typeof card> {}

/** Whoever comes with the encoded id alone is opened and written to by it. */
export const contactCardData: typeof card = value => {
  const person = card(value)
  return person?.ktid && person.id === undefined ? { ...person, id: person.ktid } : person
}

/** Somebody, by either id or by both. */
export interface Who {
  id?: number | string
  ktid?: number | string
}

/** Tells people in a list from one another. */
export const keyOfContact = ({ ktid, id }: Who) => String(ktid ?? id)

/** Broadcasts name a person by either of the two ids. */
export const isPerson = (person: Who, id: unknown) => isSameId(person.id, id) || isSameId(person.ktid, id)

/** Whether the viewer has asked to be friends. */
export const wasAsked = ({ done }: Pick<ContactCardData, 'done'>) => done === 1 || done === 2

/** Who is neither a friend nor out of reach. */
export const showAddFriend = (dist?: number) => dist === 2 || dist === 3
