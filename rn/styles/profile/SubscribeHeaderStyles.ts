import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { subscribeHeader } from '@/styles/profile/subscribeHeader'

/** A title with a subscribe control at the end of its row. */
export const SubscribeHeaderStyles = makeParts(() => ({
  ...subscribeHeader({ fontSize: 14, lineHeight: 20, fontWeight: '600' }),
  TitleText: text({ flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: color.gray_900 }),
}))
