import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A person, and how lately they were active. */
export const PersonActivityCardStyles = makeParts(() => ({
  Card: view({ flexDirection: 'row', alignItems: 'center' }),
  Avatar: image({
    flexShrink: 0,
    width: 44,
    height: 44,
    marginRight: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 22,
    borderColor: 'rgba(0, 0, 0, 0.08)',
  }),
  Info: view({ flexShrink: 1, overflow: 'hidden' }),
  Row1: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: color.gray_900 }),
  Activity: text({ flexShrink: 0, marginLeft: 6, fontSize: 10, fontWeight: 'bold', color: '#16AB6A' }),
}))
