import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'
import { isIOS } from '@/core/device/isIOS'

// biome-ignore lint/plugin: callers take it as it stands
export const is_ios = isIOS()

/** An item of a menu: its icon, its name with a dot for news, and a line about it. */
export const MenuItemStyles = makeParts(() => ({
  Item: view({ flexDirection: 'row', alignItems: 'center', height: 64 }),
  ItemIconView: view({ alignItems: 'center', justifyContent: 'center', width: 32, height: 32, marginRight: 8 }),
  // Without a visible border it keeps the border's room.
  ItemIcon: image(
    { ...circle(28), borderWidth: StyleSheet.hairlineWidth, borderColor: 'transparent' },
    { show_border: { borderColor: 'rgba(0, 0, 0, 0.08)' } },
  ),
  ItemInfo: view({ flex: 1 }),
  ItemTitleView: view({ flexDirection: 'row', alignItems: 'center' }),
  ItemTitle: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: color.gray_900 }),
  ItemRedDot: view({ ...circle(8), marginLeft: 4, backgroundColor: color.red_600 }),
  ItemSubtitle: text({ marginTop: 2, fontSize: 12, lineHeight: 16, color: color.gray_700 }),
  BlueText: text({ color: '#1963ff' }),
}))
