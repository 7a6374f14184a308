import { AppConfig } from '@/core/config/AppConfig'
import type { Branch } from '@/core/member/Branch'
import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

/** A type that a search has found. */
export interface FoundPositionType {
  level3_class: string
  /** The names of its levels, from the top. */
  upper_level_class?: string[]
}

const found = listOf(record({ level3_class: text, upper_level_class: listOf(text) }, 'level3_class'))
const names = listOf(record({ name: text }, 'name'))
const suggested = listOf(record({ text, ext: (levels: unknown) => Object.values(Object(levels)) }, 'text', 'ext'))

export const searchPositionType = (query: { keywords: string }) =>
  kel_get<{ data?: unknown }>('sdk/jobs/search_position_type', query, AppConfig.node)

/** The same for who looks for a position. */
export const searchPositionTypeOfHunttings = (query: { query: string }) =>
  kel_get<{ suggestions?: unknown }>('search/web/sug_job', query, AppConfig.online_url)

export type Scene = 'SetHuntting' | 'PublishJob'

/** The types that a keyword finds. */
export async function findPositionTypes({ scene, keyword }: { scene?: Scene; keyword: string }) {
  if (scene !== 'SetHuntting') return found((await searchPositionType({ keywords: keyword })).data) ?? []
  const { suggestions } = await searchPositionTypeOfHunttings({ query: keyword })
  const types = suggested(suggestions)?.map(({ text, ext }) => ({ level3_class: text, upper_level_class: ext }))
  return found(types) ?? []
}

/** The names of positions that the server makes of a few letters. */
export async function searchPositions(query: { keyword: string }): Promise<string[]> {
  const { data } = await kel_get<{ data?: unknown }>('sdk/jobs/get_position_sugs', query, AppConfig.node)
  return (names(data) ?? []).map(({ name }) => name)
}

/** The way from the top to a type that is named by its code, or by the names on that way, as in "设计>视觉>原画师". */
export function wayTo(categories: readonly Branch[], type = ''): readonly Branch[] {
  const ways = categories.flatMap(first =>
    (first.sub ?? []).flatMap(second => (second.sub ?? []).map(third => [first, second, third])),
  )
  return ways.find(way => way[2]?.code === type) ?? follow(categories, type.split('>'))
}

/** As far as the names are known: what a search has found may end in one of its own. */
function follow(branches: readonly Branch[] = [], [name, ...others]: readonly string[]): readonly Branch[] {
  const branch = branches.find(branch => branch.name === name)
  return branch ? [branch, ...follow(branch.sub, others)] : []
}
