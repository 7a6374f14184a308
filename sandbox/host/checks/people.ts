/*
 * Loads people in pages or one by one, and follows them. A follow is first sent to the server,
 * then broadcast, and `followPeople` puts the new value into the person with that `id` wherever it
 * is listened to.
 */
import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import type { Follow } from '@/core/list/Follow'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { changeById } from '@/core/store/sharedRecord'

const person = record({ id: number, name: text, position: text, company: text, avatar: text, followed: number }, 'id')
export interface Person extends Shaped<typeof person> {}

/**
 * Answers with a page of up to ten people asked for, and the number to ask for next: page 1 comes
 * with 2. `as const` keeps the two a pair, so each has its own type.
 */
export async function getPeople(page: number) {
  const reply = await kel_get('check/people', { page, count: 10 })
  const { people, remain } = readAs(record({ people: listOf(person), remain: number }))(reply)
  return [{ list: people, remain }, page + 1] as const
}

export async function getPerson(params: { id?: number }) {
  const reply = await kel_get('check/person', params)
  return readAs(record({ person }))(reply).person
}

/** The member follows somebody, or no longer. */
const personFollowed = inOrder(
  'id',
  broadcastOf({ action: 'check_person_followed', data: record({ id: number, followed: number }, 'id') }),
)

/**
 * The broadcast comes after the request, so a failed one changes no page. The answer is the value
 * that was sent.
 */
export async function followPerson(id: number, followed: number) {
  await kel_get('check/follow', { id, followed })
  personFollowed.send({ id, followed })
  return followed
}

/** Every page with these people shows the same. */
export const followPeople: Follow<Person | undefined> = change =>
  personFollowed.hear(({ id, followed }) => change(people => changeById(people, id, { followed })))
