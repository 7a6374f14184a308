/*
 * Turns a rank of loose type into a whole number, then draws nothing, a ribbon picture or plain
 * digits for it. Ribbon and digits are both positioned absolutely, so they take no room in the
 * card and hang against the parent they are put in.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import top1 from '@/resource/fragment/top1.png'
import top2 from '@/resource/fragment/top2.png'
import top3 from '@/resource/fragment/top3.png'

const ribbons = [top1, top2, top3]

const { Ribbon, Place } = makeParts(tokens => ({
  Ribbon: image({
    position: 'absolute',
    top: 0,
    right: px2dpBy393(17),
    width: px2dpBy393(27),
    height: px2dpBy393(38),
    zIndex: 1,
  }),
  Place: text({
    position: 'absolute',
    top: px2dpBy393(8),
    right: px2dpBy393(16),
    minWidth: px2dpBy393(18),
    height: px2dpBy393(28),
    fontSize: px2dpBy393(20),
    lineHeight: px2dpBy393(28),
    textAlign: 'center',
    color: tokens['common-primary'],
    zIndex: 1,
  }),
}))

/** A place in a ranking, in the upper right corner of its card. The first three hang there as a ribbon. */
export function TopRankBadge({ rank }: { rank?: number | string | null }) {
  // Rounding down makes 3.9 the third place and 0.5 no place. Null and '' become 0 and undefined
  // becomes NaN, which the next check drops.
  const place = Math.floor(Number(rank))
  if (!Number.isFinite(place) || place <= 0) return null
  // Place 1 is index 0. Place 4 looks at index 3, finds nothing and is written in digits.
  const ribbon = ribbons[place - 1]
  if (!ribbon) return <Place>{place}</Place>
  return <Ribbon source={ribbon} resizeMode="contain" accessibilityLabel={`第${place}名`} />
}

export default TopRankBadge
