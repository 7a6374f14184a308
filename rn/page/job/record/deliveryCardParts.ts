/*
 * Holds the styled parts that the delivery card, the steps and the foot of the delivery list
 * share, so that time and status look alike in each. Most colours are fixed for light mode and
 * come from tokens in dark mode.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { darkInks, deliveryStatusOf } from '@/page/job/record/statusNew'

/** The card of a resume that was sent. */
export const { JobCardWrapper, Split, Line, CardBottom, Time, Status, BottomTip } = makeParts((tokens, isDark) => ({
  JobCardWrapper: touchable({ borderRadius: 8 }, { isNew: { backgroundColor: 'rgba(22, 169, 105, 0.06)' } }),
  Split: view({ height: 8 }),
  Line: view({
    height: StyleSheet.hairlineWidth,
    marginHorizontal: 14,
    backgroundColor: isDark ? tokens['common-border'] : '#EEEFF7',
  }),
  CardBottom: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Time: text({ fontSize: 14, lineHeight: 20, color: isDark ? tokens['common-tertiary'] : '#AFB1BC' }),
  Status: text(
    { fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-primary'] },
    {
      // Returns only what differs from the base style. A status without a colour gives an empty
      // object and keeps common-primary. Light mode uses the colour as it is; dark mode looks up
      // its token name in darkInks, with common-primary for a colour that has no entry there.
      status: (status: number | string | undefined) => {
        const { color } = deliveryStatusOf(status)
        return color ? { color: isDark ? tokens[darkInks[color] ?? 'common-primary'] : color } : {}
      },
    },
  ),
  BottomTip: text({
    marginTop: 16,
    marginBottom: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: isDark ? tokens['common-tertiary'] : '#AFB1BC',
  }),
}))
