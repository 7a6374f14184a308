import { useEffect, useReducer } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { forMember } from '@/core/storage/runMemory'
import { watchRecord } from '@/core/store/sharedRecord'
import { addFriendRequestSent, friendAccepted, unfriended } from '@/page/network/friendBroadcasts'
import { type ContactCardData, isPerson, type Who } from '@/page/record/person/ContactCardData'

/** What the member did about somebody. */
export type Deed = 'asked' | 'befriended' | 'parted'

interface Note {
  deed: Deed
  at: number
  /** Noted by who did it; the others were heard of. */
  isOwn: boolean
}

/** No broadcast is on its way for longer. */
const onItsWay = 10_000

/** What was done since the app started: cards that come into view later know it. */
const memory = forMember(() => ({ lastTime: 0, notes: new Map<string, Note>() }))

const noteOf = ({ id, ktid }: Who) => {
  const { notes } = memory()
  const [one, other] = [notes.get(String(id)), notes.get(String(ktid))]
  return (one?.at ?? 0) > (other?.at ?? 0) ? one : other
}

function note(deed: Deed, { id, ktid }: Who, isOwn: boolean) {
  // No two deeds have the same time.
  const at = Math.max(Date.now(), memory().lastTime + 1)
  memory().lastTime = at
  for (const name of [id, ktid]) {
    if (name !== undefined) memory().notes.set(String(name), { deed, at, isOwn })
  }
}

/**
 * A message about what was done in this app says nothing new: that is noted, and perhaps something later too. So it may
 * come late, twice or in the wrong order. Any other is from a web page, and counts.
 */
function hear(deed: Deed, who: Who) {
  const known = noteOf(who)
  if (!known?.isOwn || Date.now() - known.at > onItsWay) note(deed, who, false)
}

/** The server took a request to be friends. Every page learns of it. */
export function tellAsked(id: number | string) {
  note('asked', { id }, true)
  addFriendRequestSent.send(id)
}

/** Two members are friends now. */
export function tellBefriended(id: number | string) {
  note('befriended', { id }, true)
  friendAccepted.send(id)
}

/** They are friends no more. */
export function tellParted(card: ContactCardData) {
  note('parted', card, true)
  unfriended.send(card)
}

/** Tells whom something was done about, whatever page did it. */
export function hearDeeds(handler: (who: Who) => void) {
  const take = (deed: Deed) => (who: Who) => {
    hear(deed, who)
    handler(who)
  }
  const takeId = (deed: Deed) => (id: number | string) => take(deed)({ id })
  return hearAll(
    addFriendRequestSent.hear(takeId('asked')),
    friendAccepted.hear(takeId('befriended')),
    unfriended.hear(take('parted')),
  )
}

const fieldsAfter = {
  asked: { done: 1 },
  befriended: { dist: 1, done: 0 },
  parted: { dist: 2, done: 0 },
} satisfies Record<Deed, ContactCardData>

type Relation = Pick<ContactCardData, 'dist' | 'done'>

/** What a card has to show since then, or nothing while nothing was done. */
export function newsOf(person: Who): Relation | undefined {
  const known = noteOf(person)
  return known && fieldsAfter[known.deed]
}

/** The same for a record that has only just come: who is a friend by then stays one. */
export const newsOfLoaded = (person: ContactCardData) => (person.dist === 1 ? undefined : newsOf(person))

/** For an observer: the rows of a list of friends without whoever is none any more. */
export const rowsOfFriends = <Row>(rows: readonly Row[], cardOf: (row: Row) => ContactCardData) =>
  rows.filter(row => watchRecord(cardOf(row)).dist !== 2)

/** For a card that stands in no list: the person as they are to the member now. */
export function useRelation<Person extends Who & Relation>(person: Person): Person & Relation {
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const { id, ktid } = person
  useEffect(
    () => hearDeeds(who => (isPerson({ id, ktid }, who.id) || isPerson({ id, ktid }, who.ktid)) && redraw()),
    [id, ktid],
  )
  return { ...person, ...newsOf(person) }
}
