import type { TextStyle } from 'react-native'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** What the headers with a subscribe control have in common: all but the title and the size of the control's label. */
export const subscribeHeader = (label: TextStyle) => ({
  Container: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 16,
    gap: 12,
  }),
  SubscribeButton: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  SubscribeIcon: image({ width: 14, height: 14, marginRight: 2 }),
  SubscribeText: text({ ...label, color: color.gray_900 }, { is_subscribed: { color: color.gray_600 } }),
})
