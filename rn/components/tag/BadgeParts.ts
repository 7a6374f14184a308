import type { ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { PoppingView } from '@/components/tag/PoppingView'
import { color } from '@/components/theme/palette'
import { isIOS } from '@/core/device/isIOS'

/** Red dots, numbers and short texts: in the flow, or fixed to a corner of what `Wrapper` holds. */
export const BadgeParts = makeParts((tokens, isDark) => {
  // What is under a mark takes the taps.
  const fixed = { position: 'absolute', pointerEvents: 'none' } as const
  const dot: ViewStyle = { width: 8, height: 8, borderRadius: 8, backgroundColor: color.red_600 }
  const pill: ViewStyle = {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    minHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: color.red_600,
  }
  return {
    Wrapper: view({ position: 'relative' }),
    Dot: part(PoppingView, dot),
    FixedDot: part(PoppingView, {
      ...dot,
      ...fixed,
      top: -4,
      right: -4,
      boxShadow: `0 1px 0 ${tokens['bg-card']}`,
    }),
    NumberWrapper: part(PoppingView, pill),
    FixedNumberWrapper: part(
      PoppingView,
      { ...pill, ...fixed, top: -16, right: 8 },
      // On the device a narrow icon would break its number into lines.
      { digits: (count: number) => ({ minWidth: 9 + 7 * count }) },
    ),
    Number: text({
      marginTop: isIOS() ? 0 : -1,
      fontSize: 12,
      lineHeight: 16,
      fontWeight: '400',
      color: '#fff',
    }),
    TextWrapper: part(
      PoppingView,
      {
        ...fixed,
        top: -6,
        left: 26,
        minHeight: 14,
        paddingHorizontal: 2,
        borderRadius: 3,
        backgroundColor: isDark ? '#451F26' : '#FFE6E9',
      },
      { content: (width: number) => ({ width: width + 4 }) },
    ),
    TextContent: text({ fontSize: 10, lineHeight: 14, color: tokens['common-red'] }),
    /** An unseen copy of a text, to be measured. */
    HelperTextContent: text({ position: 'absolute', top: -1000, left: -1000, fontSize: 10, opacity: 0 }),
  }
})
