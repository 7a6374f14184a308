import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import type { serverPaths } from '@/page/network/data/serverPaths'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

const reply = record({
  contacts: listOf(contactCardData),
  remain: flag,
  /** All who match. */
  total: number,
  /** How many of them have come since the member last looked, and when that was. */
  new_cnt: number,
  last_visit_time: number,
})

export interface TagPeoplePage extends Omit<Shaped<typeof reply>, 'contacts'> {
  list?: ContactCardData[]
}

type PeoplePath = (typeof serverPaths)['tagPeople' | 'tagNewcomers' | 'tagSearch']

/** A page of people who have something in common. */
export async function askTagPeople(
  path: PeoplePath,
  page: number,
  query: object,
): Promise<readonly [TagPeoplePage, number]> {
  const { contacts: list, ...rest } = await kt_get(path, { ...query, page, count: 10 }).then(readAs(reply))
  return [{ list, ...rest }, page + 1]
}
