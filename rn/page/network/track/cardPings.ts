import type { MyCard } from '@/core/member/MyCard'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { ping } from '@/core/tracking/ping'
import { pingback } from '@/core/tracking/pingback'
import { CardAction } from '@/page/network/track/CardAction'
import { cardTrack } from '@/page/network/track/cardTrack'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** A person in a list, and where that stands. */
export interface CardRow {
  card?: ContactCardData
  mycard?: Partial<MyCard>
  /** The recommendation that brought the person. */
  recid?: number | string
  /** Friends in common. */
  cmf_count?: number
  index?: number
  /** The list, as the records know it. */
  from?: string
  /** The route of the page. */
  req?: Partial<RouteRecord>
  activeText?: string
  /** The list's own tracking fields. */
  pingback?: object
}

interface Layout {
  isV7: boolean
  isV7_2: boolean
}

type TrackedRow = () => CardRow & { layout: Layout }

/** Lists of a tag count who was seen in their own way. */
const countsItself = (from = '') => from.includes('network_tag_detail')

/** What is recorded of a person's card. Each asks for the row anew, so that they can be made once. */
export function cardPings(read: TrackedRow) {
  let isActiveShown = false

  function lights(action: CardAction) {
    const { ktid: contact_uid, lightdata = [] } = read().card ?? {}
    ping('network_add_friend_card_light_number', { contact_uid, action, number: lightdata.length })
    for (const { lightid } of lightdata) ping('network_add_friend_card_light', { contact_uid, action, lightid })
  }

  function record(action: CardAction, fields: object = {}, from = read().from) {
    const { card, cmf_count: cmf, req, recid, index: position } = read()
    ping('network_common_add_friend_card', {
      cmf,
      frm: from,
      req,
      recid,
      position,
      uid2: card?.ktid,
      action,
      ...fields,
    })
  }

  function track(action: CardAction, fields: object = {}, from = read().from) {
    const { card, cmf_count, req, recid: rea_id, index: position, layout, pingback: own } = read()
    cardTrack({ ...own, from, rea_id, req, contact_uid: card?.ktid, position, action, cmf_count, ...fields, ...layout })
  }

  const lock = () => ({ lock: read().card?.lock })
  const recordAndTrack = (action: CardAction) => {
    record(action)
    track(action, lock())
  }

  return {
    pingInView() {
      const { card, from } = read()
      if (countsItself(from)) return
      if (card?.lightdata) lights(CardAction.show)
      pingback({ exposure_channel: from, u2: card?.ktid })
      recordAndTrack(CardAction.show)
    },

    /** Once for a person, however often the text is drawn. */
    pingActiveShow() {
      if (isActiveShown) return
      isActiveShown = true
      const { index: position, activeText: show_text } = read()
      ping('network.five_cat_rec.active_tag.show', { position, show_text })
    },

    pingUnlockClick: () => recordAndTrack(CardAction.lock),

    pingAddfriend(mycard: Pick<Partial<MyCard>, 'mem_st' | 'mem_id'> = read().mycard ?? {}) {
      const { card } = read()
      if (card?.lightdata) lights(CardAction.addFriendClick)
      const is_mem_net = card?.origin_lock ? 1 : 0
      record(CardAction.addFriendClick, { is_mem_net, mem_st: mycard.mem_st, mem_id: mycard.mem_id })
      track(CardAction.addFriendClick, lock())
    },

    pingSendMSG: () => recordAndTrack(CardAction.chat),

    pingFC() {
      const { card, from = 'network_card_use_ping' } = read()
      const fields = { is_fc: card?.is_fc }
      record(CardAction.fc, fields, from)
      track(CardAction.fc, { ...lock(), ...fields }, from)
    },

    Pingdetail() {
      lights(CardAction.toDetail)
      record(CardAction.toDetail)
      track(CardAction.toDetail)
    },

    pingWorkLockClick() {
      record(CardAction.workLock)
      track(CardAction.workLock)
    },
  }
}

export type CardPings = ReturnType<typeof cardPings>
