import { isSameId } from '@/core/util/isSameId'
import type { getInterestTags, InterestTag } from '@/page/person/soulmateApi'

export const mostTags = 6
export const leastTags = 3

export const tabOptions = [
  { tab: '全部', value: 'all', type: '1,2,3' },
  { tab: '兴趣', value: 'interest', type: 1 },
  { tab: '特殊经历', value: 'special_exp', type: 2 },
  { tab: '个人特质', value: 'personal_feature', type: 3 },
] as const

type Reply = Awaited<ReturnType<typeof getInterestTags>>

/** The tags of a tab, in the order of their kinds. */
export const optionsOf = ({ data = {} }: Reply, type: number | string): InterestTag[] =>
  ([1, 2, 3] as const).flatMap(kind => (String(type).includes(String(kind)) ? (data[kind] ?? []) : []))

export const isChosen = (chosen: readonly InterestTag[], { id }: InterestTag) =>
  chosen.some(tag => isSameId(tag.id, id))

/** Takes the tag in or out; nothing when there is no room for it. */
export function toggle(chosen: readonly InterestTag[], tag: InterestTag) {
  if (isChosen(chosen, tag)) return chosen.filter(({ id }) => !isSameId(id, tag.id))
  return chosen.length < mostTags ? [...chosen, { ...tag, selected: true }] : undefined
}
