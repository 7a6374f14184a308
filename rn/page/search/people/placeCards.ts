import { pick } from 'es-toolkit'
import { uniqueId } from '@/core/util/uniqueId'
import type { SearchCustomCard } from '@/page/member/searchMarketing'
import { isCustomCard, type PeopleRow } from '@/page/search/people/peopleRows'
import type { ContactSearchReply } from '@/page/search/request/searchRecords'

type Data = NonNullable<ContactSearchReply['data']>

/** An answer whose people have their cards among them. */
export interface PlacedReply extends Omit<ContactSearchReply, 'data'> {
  data?: Omit<Data, 'contacts'> & { contacts?: PeopleRow[] }
  /** What a card that ends the list says there. */
  finishedText?: string
}

/** What each row knows of its search. */
const ofSearch = [
  'highlight_words',
  'mycard',
  'search_id',
  'req_id',
  'is_ktax',
  'has_unlock_contact_privilege',
] as const satisfies (keyof Data)[]

/** Puts the cards of an answer among its people, behind those that the caller brings. */
export function insertCustomCards(reply: PlacedReply, _page_no: number, extraCards: readonly SearchCustomCard[] = []) {
  const { data = {} } = reply
  const listData = pick(data, ofSearch)
  data.contacts = (data.contacts ?? []).map(person => ({ ...person, listData }))
  for (const card of [...extraCards, ...(data.custom_card ?? [])]) {
    if (card.is_custom) place({ id: uniqueId(), ...card }, reply, data.contacts)
  }
  return reply
}

function place(card: SearchCustomCard, reply: PlacedReply, rows: PeopleRow[]) {
  const { action, position = 0, props_finished_text } = card
  const people = [...rows.keys()].filter(at => !isCustomCard(rows[at] as PeopleRow))
  // Without such a person it stands at the head.
  const anchor = people[Math.min(position, people.length - 1)] ?? -1
  switch (action) {
    case 'insertAfter':
      // Behind the next one, too.
      rows.splice(anchor < 0 ? 0 : anchor + 2, 0, card)
      break
    case 'insertBefore':
      rows.splice(Math.max(anchor, 0), 0, card)
      break
    case 'append':
      rows.push(card)
      break
    case 'appendToHeader':
      rows.push({ ...card, header: true })
      break
    case 'insertAfterAndTerminate':
      // Here all rows count.
      rows.splice(Math.max(position + 1, 0), rows.length, card)
      reply.remain = 0
      if (props_finished_text) reply.finishedText = props_finished_text
  }
}
