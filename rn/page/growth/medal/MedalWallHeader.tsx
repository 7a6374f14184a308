/*
 * Sums up the wall above its rows. The medals of all groups are joined into one list, where a
 * group without medals adds nothing. Only status 0 counts as not lit, so a medal without a status
 * is counted among the lit ones.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { MedalWall } from '@/page/growth/medal/medalApi'

const { Head, Count, Words } = makeParts(() => ({
  Head: view({ gap: 4, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 20 }),
  Count: text({ fontSize: 22, lineHeight: 30, fontWeight: '600', color: '#fff' }),
  Words: text({ fontSize: 13, lineHeight: 18, color: '#ffffffb3' }),
}))

/** How many medals the member has, and which one others see. */
export function MedalWallHeader({ medal_groups = [] }: MedalWall) {
  const all = medal_groups.flatMap(({ medals = [] }) => medals)
  const worn = all.find(({ status }) => status === 3)
  return (
    <Head>
      <Count>{`已点亮 ${all.filter(({ status }) => status !== 0).length} 枚徽章`}</Count>
      <Words>{worn ? `正在佩戴「${worn.medal_name ?? '徽章'}」` : `共 ${all.length} 枚，点亮后即可佩戴`}</Words>
    </Head>
  )
}
