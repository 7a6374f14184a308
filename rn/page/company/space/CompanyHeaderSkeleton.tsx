/*
 * Draws grey shapes with the outline of a company's head: a logo, four lines of different widths
 * and a button at the lower right.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const { Frame, Logo, Lines, Bar, Button } = makeParts((tokens, isDark) => {
  // One colour for all shapes, so that they read as a single placeholder in either theme.
  const backgroundColor = isDark ? tokens['tag-gray-bg'] : '#EEEFF7'
  // The padding leaves 110 of the 144 in height. Four bars of 16 take 64, and `space-between`
  // spreads the other 46 over three gaps.
  return {
    Frame: view({
      flexDirection: 'row',
      height: 144,
      paddingTop: 18,
      paddingHorizontal: 16,
      paddingBottom: 16,
      backgroundColor: tokens['bg-card'],
    }),
    Logo: view({ width: 40, height: 40, marginRight: 13, borderRadius: 8, backgroundColor }),
    Lines: view({ flex: 1, justifyContent: 'space-between', marginRight: 26 }),
    Bar: view({ height: 16, borderRadius: 4, backgroundColor }, { width: (width: number) => ({ width }) }),
    Button: view({
      position: 'absolute',
      right: 16,
      bottom: 16,
      width: 71,
      height: 29,
      borderRadius: 20,
      backgroundColor,
    }),
  }
})

/** Stands in the place of a company's head while that loads. */
export const CompanyHeaderSkeleton = () => (
  <Frame>
    <Logo />
    <Lines>
      {[88, 55, 211, 136].map(width => (
        <Bar key={width} width={width} />
      ))}
    </Lines>
    <Button />
  </Frame>
)
