/*
 * Centres the turning icon in a padded box. The box carries the role and label for screen readers,
 * as no words are drawn.
 */
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const { Place } = makeParts(() => ({
  Place: view({ padding: 12, alignItems: 'center', justifyContent: 'center' }),
}))

/** Small, and without words. */
export const LoadingSpinner = () => (
  <Place accessibilityRole="progressbar" accessibilityLabel="加载中">
    <LoadingIcon />
  </Place>
)
