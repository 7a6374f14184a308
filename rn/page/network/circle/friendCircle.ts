import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { readAs, record } from '@/core/record/record'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/network/data/serverPaths'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

/** A friend on the pages of the circle. */
export interface CircleRow {
  card: ContactCardData
  /** The recommendation that brought the friend. */
  recid: number | string
  /** Added to the circle here, or taken out of it. */
  hasAdd?: boolean
  hasClickNotCare?: boolean
}

const people = record({ contacts: listOf(contactCardData), recid: id, remain: number })

/** Asks for friends. The address holds its own query, but for the parameters given. */
export async function fetchCircleRows(address: string, params?: object) {
  const { contacts = [], recid = '', remain } = await kel_get(address, params, AppConfig.node).then(readAs(people))
  const list: CircleRow[] = contacts.map(card => ({ card: { ...card }, recid }))
  return { list, remain }
}

export type CircleChange = 'add' | 'remove' | 'not_care'

/** Friends were put into the circle, or taken out. `source` is the list in which that was done. */
export const circleChanged = broadcastOf({
  action: 'network_acquaint_friend_list_change',
  packed: true,
  data: record({ oper: text, source: text }, 'oper'),
})

/** Changes the place of these friends, and tells every page. */
export async function changeCircle(oper: CircleChange, friends: ContactCardData[], source?: string) {
  const query = { uid2: friends.map(({ id }) => id).join(','), oper }
  await kel_get(serverPaths.changeCircle, query, AppConfig.node, { outlivesPage: true })
  circleChanged.send({ oper, source })
}
