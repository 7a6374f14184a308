/*
 * Shows beside a company's rank how its place has changed: an arrow with a number, a picture for a
 * newcomer, or nothing. A change other than zero goes first, so a newcomer with a change gets the
 * arrow. The outer box is drawn in each case.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { RankedCompany } from '@/page/content/hot/hotApi'
import fresh from '@/resource/hot/fresh.png'

const { Place, Arrow, Count, Fresh } = makeParts(tokens => ({
  // As wide for every company: their signs stand in a line.
  Place: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 28,
    marginLeft: 2,
    marginRight: 6,
  }),
  Arrow: view({}, { up: { transform: [{ rotate: '180deg' }] } }),
  Count: text(
    { fontFamily: 'Arial', fontSize: 11, color: tokens['common-green'] },
    { up: { color: tokens['common-red'] } },
  ),
  Fresh: image({ width: 24, height: 13 }),
}))

/** How many places a company has gained or lost, or that it is new. */
export function RankChange({ rank_change, is_new }: Pick<RankedCompany, 'rank_change' | 'is_new'>) {
  const { tokens } = useTheme()
  // The change may come as text: "3" gives a red arrow up and the count 3, "-2" a green arrow down
  // and 2. A missing one gives 0 and an unreadable one NaN, and both count as no change.
  const change = Number(rank_change ?? 0)
  const up = change > 0
  return (
    <Place>
      {change ? (
        <>
          <Arrow up={up}>
            <IconPicture kind="down" size={10} color={up ? tokens['common-red'] : tokens['common-green']} />
          </Arrow>
          <Count up={up} accessibilityLabel={`${up ? '上升' : '下降'}${Math.abs(change)}名`}>
            {Math.abs(change)}
          </Count>
        </>
      ) : is_new ? (
        <Fresh source={fresh} accessibilityLabel="新上榜" />
      ) : null}
    </Place>
  )
}
