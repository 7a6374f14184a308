import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { swipeUserFields } from '@/page/network/card/SwipeUser'
import { serverPaths } from '@/page/network/data/serverPaths'

type Id = number | string

const soulmate = record(
  {
    ...swipeUserFields,
    /** How many cards the day has, and the place of this one. */
    today_total_card: number,
    today_switch_number: number,
  },
  'uid',
)

export interface Soulmate extends Shaped<typeof soulmate> {}

const cards = { first_card: soulmate, my_card: record({ uid: id, avatar: text }) }
const day = record({ ...cards, rec_uid_list: listOf(id) })

/** The people of a day, the first of them with their card. */
export interface SoulmateDay extends Shaped<typeof day> {}

export interface Scene {
  from_scene: string
  /** Stands first. */
  top_uid?: Id
}

export const getSoulmates = (query: Scene & { fr?: string }) =>
  kel_get(serverPaths.soulmates, query, AppConfig.node).then(readAs(day))

/** The next card. `uids` are those of the day, joined by commas. */
export const getSoulmateCard = (query: Scene & { uids: string }) =>
  kel_get(serverPaths.soulmateCard, query, AppConfig.node).then(readAs(record(cards)))

const answer = record({
  /** 0 when it was refused. */
  status: number,
  toast_msg: text,
  /** The other has done the same. */
  same_action: flag,
  /** Of the chat that this opens. */
  mid: id,
})

interface Intention {
  to_uid: Id
  action: string
  from_scene: string
  whisper?: string
}

export const expressIntention = (intention: Intention) =>
  kel_post(serverPaths.soulmateIntention, intention, AppConfig.node, { outlivesPage: true }).then(readAs(answer))

/** Somebody was shown to the member. */
export const exposureUser = (pair: { uid?: Id; uid2: Id }) =>
  kel_get(serverPaths.soulmateExposure, pair, AppConfig.node).catch(() => {})
