/*
 * Asks the server for one page of ten, reads the reply and evens out the fields that name a
 * person.
 */
import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import type { serverPaths } from '@/page/network/data/serverPaths'
import { hotHiringPerson } from '@/page/network/radar/hotHiringPerson'
import { radarItem } from '@/page/network/radar/RadarItem'
import { trendCardItem } from '@/page/network/trend/TrendCardItem'

const reply = record({ list: listOf(radarItem), remain: flag, trends: listOf(trendCardItem) })

/** A page of what the radar has found under a tab. */
export async function fetchRadarItems(
  path: (typeof serverPaths)['radarPeople' | 'nestPeople'],
  page: number,
  query: object,
) {
  // `page` and `count` come after the query, so they win over fields of the same name.
  const { list = [], remain, trends } = await kel_get(path, { ...query, page, count: 10 }).then(readAs(reply))
  // The second value is the page to ask for next.
  return [{ list: list.map(hotHiringPerson), remain, extra: trends }, page + 1] as const
}
