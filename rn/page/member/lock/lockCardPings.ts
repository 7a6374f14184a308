import { ping } from '@/core/tracking/ping'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** What the list knows of its search. */
export interface LockCardPingback {
  fr2?: string
  recid?: string
  req_id?: string
  sid?: string
  search_id?: string
  position?: number
  /** What was searched for. */
  searchKey?: string
}

interface LockCard {
  contact: ContactCardData
  pingback?: LockCardPingback
  /** The name of the list, as the member centre knows it. */
  fr: string
}

const component_project = 'rn'

function fieldsOf({ contact: { ktid = '' }, pingback = {}, fr }: LockCard) {
  const { sid = '', search_id = '', req_id = '', recid = '', searchKey: query_word = '' } = pingback
  const found = { sid, search_id, req_id, recid, query_word }
  return { found, entry: { component_project, track_component_from: 'out_of_rel_card', uid2: ktid, fr, is_rn: 1 } }
}

/** A locked card was seen: it is a way to the member centre, and a lock. */
export function pingInView(card: LockCard, given: object) {
  const { contact, pingback = {} } = card
  const { id: uid2 = '', cmf = '', tags_ping = '', dist } = contact
  const { position, fr2: frm = '' } = pingback
  const { found, entry } = fieldsOf(card)
  const shown = { ...entry, ...found, target_type: 'show', show_time: Date.now(), position }
  ping('vip_center_entry', { ...shown, ...given })
  const lock = { component_project, target_type: 'show', frm, position: position ?? '', uid2, cmf, tags_ping, dist }
  ping('member_lock_card', { ...lock, ...found })
}

export function handlePingClick(card: LockCard, given: object) {
  const { found, entry } = fieldsOf(card)
  const position = card.pingback?.position ?? ''
  ping('vip_center_entry', { ...entry, ...found, target_type: 'click', position, ...given })
}
