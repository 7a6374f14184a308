/*
 * Styles a window one row high over columns of digits; whatever stands above or below that row is
 * clipped.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * Shared by window, row and line height: if they differed, parts of two digits could show.
 */
const height = scaleSize(56)

/** Digits in columns, of which one row can be seen. */
export const DigitRollerStyles = makeParts(() => ({
  Container: view({ flexDirection: 'row', height, overflow: 'hidden' }),
  NumberWrap: view({}),
  NumberItem: view({ alignItems: 'center', justifyContent: 'center', height }),
  NumberText: text(
    { fontFamily: 'DIN-Medium', fontSize: scaleSize(44), lineHeight: height, color: '#895b1a' },
    { is_active: { color: '#58380B' } },
  ),
}))
