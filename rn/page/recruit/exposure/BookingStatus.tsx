/*
 * Shows a booking's status as a small badge, with text and light colours from its entry in
 * `EXPOSURE_STATUS` and dark ones from the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { EXPOSURE_STATUS } from '@/page/recruit/recruiterConstants'

const { Badge } = makeParts(() => ({
  Badge: text({ paddingHorizontal: 6, borderRadius: 4, overflow: 'hidden', fontSize: 12, lineHeight: 20 }),
}))

/** By their places in `EXPOSURE_STATUS`. */
const darkColors = ['common-blue', 'common-red', 'common-secondary', 'common-green', 'common-secondary'] as const

/** How far a booking is. */
export function BookingStatus({ status }: { status?: number }) {
  const { tokens, isDark } = useTheme()
  // An unknown or missing status gives -1, for which there is no entry, so no badge is drawn.
  const at = EXPOSURE_STATUS.findIndex(state => state.status === status)
  const state = EXPOSURE_STATUS[at]
  if (!state) return null
  const { background: backgroundColor, color } = state
  // Goes by position: whoever reorders the table has to reorder `darkColors` too. Entries beyond
  // its end get the secondary colour.
  const dark = { backgroundColor: tokens['tag-gray-bg'], color: tokens[darkColors[at] ?? 'common-secondary'] }
  return <Badge style={isDark ? dark : { backgroundColor, color }}>{state.text}</Badge>
}
