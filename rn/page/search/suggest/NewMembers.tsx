/*
 * Draws the count in green before the words 人新加入, on one line. A count that is missing or zero
 * draws nothing, not even an empty line.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Words, Count } = makeParts((tokens, isDark) => ({
  Words: text({ flexShrink: 0, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Count: text({ color: isDark ? tokens['common-green'] : '#16A969' }),
}))

/** How many people a word has newly brought. */
export const NewMembers = ({ count }: { count?: number }) =>
  count ? (
    <Words numberOfLines={1}>
      <Count>{count}</Count>人新加入
    </Words>
  ) : null
