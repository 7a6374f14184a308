import type { TalentItem } from '@/page/recruit/talent/TalentItem'

/** The tabs stay at the top; below them stands what goes with the tab. */
export type Row = 'tabs' | 'notices' | 'ad' | 'lastSeen' | TalentItem

interface Content {
  dataList: readonly TalentItem[]
  hasAd: boolean
  /** So many were seen the last time. */
  last_viewed: number
}

const beforeAd = 3

export function workbenchRows({ dataList, hasAd, last_viewed }: Content): Row[] {
  const people = dataList.flatMap((talent, at): Row[] => [
    ...(hasAd && at === beforeAd ? (['ad'] as const) : []),
    ...(last_viewed > 0 && at === last_viewed ? (['lastSeen'] as const) : []),
    talent,
  ])
  return ['tabs', 'notices', ...people]
}

/** What a row takes at least, for the first drawing. */
export const leastHeight = (row: Row) => (typeof row === 'string' ? 20 : 170)
