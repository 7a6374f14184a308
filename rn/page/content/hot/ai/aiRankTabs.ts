import type { AiRankTab } from '@/page/content/hot/hotApi'

export const isDailyHot = ({ type }: AiRankTab) => type === 'daily_hot'

/** What products are ranked by: the server may leave it to the name. */
export const dimensionOf = ({ name, rank_dimension }: AiRankTab) => rank_dimension || name

export const getAiRankTabKey = (tab: AiRankTab) => (isDailyHot(tab) ? 'daily_hot' : dimensionOf(tab))

const plain = (word = '') => word.toLowerCase().replace(/\s/g, '')

const trackValues = new Map([
  ['今日最热', 1],
  ['办公助手', 2],
  ['ai编程', 3],
  ['通用大模型', 4],
  ['aigc', 5],
])

/** Names the tab in records; 0 for one that has no place there. */
export function getAiRankTabTrackValue(tab: AiRankTab, index: number) {
  if (isDailyHot(tab)) return 1
  const known = trackValues.get(plain(tab.name)) ?? trackValues.get(plain(tab.rank_dimension))
  return known ?? (index >= 0 && index < 5 ? index + 1 : 0)
}

/** Links name a tab by its key or by its name, as people write it. The first tab stands in for an unknown one. */
export const findAiRankTab = (tabs: readonly AiRankTab[], wanted = '') =>
  Math.max(
    0,
    tabs.findIndex(tab => [getAiRankTabKey(tab), tab.name].some(word => plain(word) === plain(wanted))),
  )
