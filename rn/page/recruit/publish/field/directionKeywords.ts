import { uniq } from 'es-toolkit'
import type { DirectionKeyword } from '@/page/recruit/publish/data/publishApi'

/** The title of the recruiter's own. */
export const ownKeywords = '自定义'
export const mostKeywords = 3

export const splitWords = (words = '') => words.split(',').filter(Boolean)

/** The keywords of a direction by category, and which are chosen: the position's own, and those that the server marks. */
export function arrangeKeywords(
  { [ownKeywords]: _own, ...data }: Record<string, readonly DirectionKeyword[]> = {},
  major_keywords: readonly string[],
  /** The recruiter's own. */
  stags: readonly string[],
) {
  const known = Object.values(data).flat()
  const marked = known.filter(({ name, selected }) => selected === 1 || major_keywords.includes(name))
  const own = stags.filter(name => major_keywords.includes(name))
  const currentDirectionList = uniq([...marked.map(({ name }) => name), ...own])
    .filter(Boolean)
    .slice(0, mostKeywords)
  const directionData = Object.entries(data).map(([category, list]) => ({
    category,
    names: uniq(list.flatMap(({ name }) => name || [])),
  }))
  return { directionData, currentDirectionList }
}
