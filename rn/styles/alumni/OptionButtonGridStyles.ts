/*
 * Lays out option buttons as a wrapping list whose items switch look through props: `isActive` on
 * both button and text, `hasEllipsis` on the button, `inactiveTextColor` and `isAndroid` on the
 * text. An item takes at least 30% plus a 3% gap, so three fill 99% of the list and a fourth
 * wraps.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** Options as round buttons, three in a row. The last gap of a row falls outside of the parent. */
export const OptionButtonGridStyles = makeParts(() => ({
  BtnList: view({ flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', width: '103%', rowGap: 12 }),
  BtnItem: touchable(
    {
      alignItems: 'center',
      overflow: 'hidden',
      minWidth: '30%',
      maxWidth: '97%',
      height: 30,
      marginRight: '3%',
      paddingHorizontal: 12,
      borderRadius: 15,
      backgroundColor: color.gray_100,
    },
    { isActive: { backgroundColor: '#E6EEFF' }, hasEllipsis: { width: '30%', paddingHorizontal: 4 } },
  ),
  BtnText: text(
    { height: 30, fontSize: 12, lineHeight: 30, color: color.gray_700 },
    {
      // A falsy colour adds no style, so the gray of the base stays.
      inactiveTextColor: (color: string) => (color ? { color } : {}),
      isActive: { color: color.blue_500 },
      isAndroid: { lineHeight: 28.5 },
    },
  ),
}))
