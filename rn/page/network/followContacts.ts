/*
 * Writes the member's deeds into the person records of a list, so that cards on different pages
 * agree. On start it catches up with what is already known about the loaded people, then it
 * listens for relation changes, direct chats and first messages. Both ways end in `write`, which
 * alters the records in place.
 */
import { hearAll } from '@/core/events/broadcastOf'
import { directChatSent } from '@/core/events/directChatSent'
import type { Follow } from '@/core/list/Follow'
import { changeRecord } from '@/core/store/sharedRecord'
import { fastContactSent } from '@/page/network/friendBroadcasts'
import { hearDeeds, newsOf, newsOfLoaded } from '@/page/network/relations'
import { type ContactCardData, isPerson } from '@/page/record/person/ContactCardData'

function write(person: ContactCardData, fields: ContactCardData = {}) {
  // Nothing is written when the values are already there. With `is_fc` 1 on the person and `{
  // is_fc: 1 }` coming in, the record stays untouched; missing news becomes an empty object, for
  // which `every` is true as well.
  const isKnown = Object.entries(fields).every(([name, value]) => person[name as keyof ContactCardData] === value)
  if (!isKnown) changeRecord(person, () => Object.assign(person, fields))
}

/** Keeps any list of people in step with what the member does about them, on whatever page. */
export const followContacts: Follow<ContactCardData> = change => {
  // One match among the ids is enough, since a deed may name a person by `id` or by `ktid`. The
  // loop does not stop at the first hit, so a person who is listed twice is updated twice.
  const tell = (ids: unknown[], fieldsOf: (person: ContactCardData) => ContactCardData | undefined) =>
    change(people => {
      for (const person of people) {
        if (ids.some(id => isPerson(person, id))) write(person, fieldsOf(person))
      }
    })

  change(people => {
    for (const person of people) write(person, newsOfLoaded(person))
  })
  return hearAll(
    hearDeeds(({ id, ktid }) => tell([id, ktid], newsOf)),
    directChatSent.hear(({ uid }) => tell([uid], () => ({ is_send_direct_chat: true }))),
    fastContactSent.hear(({ u2 }) => tell([u2], () => ({ is_fc: 1 }))),
  )
}

/** The same for a list whose rows hold the person as `card`. */
export const followContactRows: Follow<{ card: ContactCardData }> = change =>
  followContacts(apply => change(rows => apply(rows.map(({ card }) => card))))
