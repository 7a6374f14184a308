import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const person = record({ id: number, name: text, position: text, company: text, avatar: text }, 'id')
export interface Person extends Shaped<typeof person> {}

export async function getPeople(page: number) {
  const reply = await kel_get('check/people', { page, count: 10 })
  const { people, remain } = readAs(record({ people: listOf(person), remain: number }))(reply)
  return [{ list: people, remain }, page + 1] as const
}

export async function getPerson(params: { id?: string }) {
  const reply = await kel_get('check/person', params)
  return readAs(record({ person }))(reply).person
}
