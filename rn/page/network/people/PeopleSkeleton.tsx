/*
 * Draws three placeholder rows, each with a round picture, three lines and a button, while people
 * load. It takes no props and keeps no state; the theme only decides its colours.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

const { Ground, Person, Lines } = makeParts((tokens, isDark) => ({
  Ground: view({ alignSelf: 'stretch', flexGrow: 1, backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA' }),
  Person: view({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, marginHorizontal: 10 }),
}))

/**
 * One element, made once and placed three times, since nothing in it differs. Radius 24 on 48
 * gives a circle, 14 on 28 a pill.
 */
const person = (
  <Person>
    <SkeletonBlock width={48} height={48} borderRadius={24} bottom={0} />
    <Lines>
      <SkeletonBlock width={84} height={14} />
      <SkeletonBlock width="90%" />
      <SkeletonBlock width="50%" bottom={0} />
    </Lines>
    <SkeletonBlock width={60} height={28} borderRadius={14} bottom={0} />
  </Person>
)

/** The shape of people who are on their way. */
export const PeopleSkeleton = () => (
  <Ground accessibilityRole="progressbar" accessibilityLabel="加载中">
    {person}
    {person}
    {person}
  </Ground>
)
