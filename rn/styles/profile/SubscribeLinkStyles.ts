import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A link to subscribe, the same before and after. */
export const SubscribeLinkStyles = makeParts(() => ({
  SubscribeButton: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  ButtonIcon: image({ width: 12, height: 12, marginRight: 2 }),
  ButtonText: text({ fontSize: 12, lineHeight: 16, color: color.blue_700 }),
}))
