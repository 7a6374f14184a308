import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { contactCardData } from '@/page/record/person/ContactCardData'

const lightspot = record({ lightid: number, lightspot: text })

/** What speaks for who asks. */
export interface Lightspot extends Shaped<typeof lightspot> {}

const relationHighlight = record({
  images: listOf(filledText),
  /** "avatar" for people, else logos. */
  imageType: text,
  text,
})

/** What joins who asks and the member, in pictures and in words. */
export interface RelationHighlight extends Shaped<typeof relationHighlight> {}

const task = record({
  id,
  /** One of `taskKinds`. It goes back to the server as it came. */
  type: asItCame<number | string>(),
  icon: text,
  icon_user: id,
  icon_ktid: text,
  title: text,
  name: text,
  text,
  rtext: text,
  intent_msg: text,
  is_default_intent_msg: flag,
  /** A gift that came with the note. */
  gift_id: id,
  lightspots: listOf(lightspot),
  cards: contactCardData,
  member: record({ mem_st: number }),
  active_status: text,
  relation_highlight: relationHighlight,
  /** The circle of a school. */
  sid: id,
  /** Once it is answered: 1 when it was accepted, 2 when it was ignored. */
  done: number,
})

/** What somebody, a group or the system asks of the member. All fields may be missing. */
export interface FriendRequestTask extends Shaped<typeof task> {}

const taskKinds = { friend: 1, level: 8, groupJoin: 10, group: 12, profile: 10_000, alumni: 10_010 }

export const isKind = ({ type }: FriendRequestTask, ...kinds: (keyof typeof taskKinds)[]) =>
  kinds.some(kind => taskKinds[kind] === Number(type))

export const friendRequestTaskList = record({
  requests: listOf(task),
  all_total: number,
  /** 0 on the last page. */
  remain: number,
  /** How many are new. */
  reddot_num: number,
  /** 1 or "1" when they are to be shown with what the two have in common. */
  to_add_card_highlights: asItCame<unknown>(),
})

export interface FriendRequestTaskList extends Shaped<typeof friendRequestTaskList> {}

const rankInfo = record({ rank_get: number, rank_to_get: number })

/** The influence that an answer earns. */
export interface RankInfo extends Shaped<typeof rankInfo> {}

export const completeReply = record({ rank_info: rankInfo, ret: record({ step: number }) })

/** What came of an answer, as every open page is told. */
export interface TaskOutcome extends Pick<FriendRequestTask, 'type'> {
  id: number | string
  /** 1 when the request was accepted, 2 when it was ignored. Absent where only the server knows. */
  done?: 1 | 2
  /** Of the way into the circle of a school. */
  step?: number
  rank_info?: RankInfo
}
