/*
 * Builds the parts that a slot's row and the cards inside it draw with, so that both sides keep
 * the same sizes and colours. Width is shared out by flex: the content takes what the 12 wide
 * arrow leaves, and inside it the lines take what the 36 wide logo leaves. `narrow` and `bold` are
 * switched on by props of the same name where a part is used.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A tinted row: a logo, two lines and an arrow at the end. */
const PromoteCardStyles = makeParts(() => ({
  PromoteWrapper: view({ width: '100%', borderRadius: 8, backgroundColor: 'rgba(0, 82, 255, 0.04)' }),
  PromoteContentByIcon: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 60,
    padding: 12,
  }),
  PromoteContent: view({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 }),
  LeftImg: netImage({ width: 36, height: 36, borderRadius: 6 }),
  RightContent: view({ flex: 1, alignItems: 'flex-start', gap: 2 }, { narrow: { maxWidth: '80%' } }),
  Line1: text({ fontSize: 14, lineHeight: 20, color: color.gray_900 }, { bold: { fontWeight: '600' } }),
  Line2: text({ fontSize: 12, lineHeight: 17, color: color.gray_700 }),
  Arrow: image({ width: 12, height: 12 }),
}))

export default PromoteCardStyles
