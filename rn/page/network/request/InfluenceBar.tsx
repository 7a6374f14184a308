/*
 * Shows the influence earned so far in a bar that opens the influence page when tapped. The count
 * is split into its signs, so that each digit rolls to its new value by itself while the decimal
 * point stands still.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { RollingNumber } from '@/components/motion/RollingNumber'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openInfulencePage } from '@/page/network/open/networkOpeners'

const orange = '#FF7A00'
const { Bar, Words, Amount, Point } = makeParts((tokens, isDark) => ({
  Bar: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#EDF3FF',
  }),
  Words: text({ marginRight: 4, fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
  Amount: view({ flexDirection: 'row', marginHorizontal: 3 }),
  Point: text({ fontSize: 14, lineHeight: 18, fontWeight: '600', color: orange }),
}))
/**
 * Has the same size, weight and colour as `Point`, so that the rolling digits and the fixed point
 * read as one number.
 */
const digit = { fontSize: 14, lineHeight: 18, fontWeight: '600', color: orange } as const
/**
 * The last words take up the free width, which pushes the arrow to the right edge.
 */
const arrow = { flexGrow: 1 }

/** What the member has earned by answering requests. */
export function InfluenceBar({ count }: { count: number }) {
  const { tokens } = useTheme()
  const open = useTapOnce(openInfulencePage)
  // 0.3 becomes "0", "." and "3", with the keys 0, "point" and 2; on a change to 0.5 just the
  // digit at place 2 gets a new target. The count must not be negative, as a minus sign would turn
  // into NaN.
  return (
    <Bar accessibilityLabel={`处理好友申请得影响力，已得${count}影响力`} onPress={open}>
      <Words>处理好友申请得影响力，已得</Words>
      <IconPicture kind="like" size={12} color={orange} />
      <Amount>
        {[...String(count)].map((sign, place) =>
          sign === '.' ? (
            <Point key="point">.</Point>
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit stays in its place
            <RollingNumber key={place} targetValue={Number(sign)} textStyle={digit} />
          ),
        )}
      </Amount>
      <Words style={arrow}>影响力</Words>
      <IconPicture kind="right" size={10} color={tokens['common-tertiary']} />
    </Bar>
  )
}
