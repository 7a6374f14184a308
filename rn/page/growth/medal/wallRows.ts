import type { MedalItem } from '@/core/member/medalItem'
import type { MedalWall } from '@/page/growth/medal/medalApi'
import { transformArray } from '@/page/growth/medal/medals'

export interface WallRow {
  key: string
  /** Above a group's medals. */
  title?: string
  medals?: readonly (MedalItem | 'empty')[]
  isLast?: boolean
}

/** The wall's rows, one by one: only those near the screen are drawn, however many medals a group has. */
export const wallRows = ({ medal_groups = [] }: MedalWall) =>
  medal_groups.flatMap(({ title = '徽章', medals = [] }, group): WallRow[] => {
    const rows = transformArray(medals)
    if (rows.length === 0) return []
    return [
      { key: `${group}`, title },
      ...rows.map((medals, row) => ({ key: `${group}-${row}`, medals, isLast: row === rows.length - 1 })),
    ]
  })
