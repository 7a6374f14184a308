import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A white card of rows, each with a note and an action at its end. */
export const CardItemListStyles = makeParts(() => ({
  CardWrapper: view({
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  CardItem: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
    gap: 12,
  }),
  Title: text({ flexShrink: 1, fontSize: 16, color: '#383A4C' }),
  Split: view({ height: StyleSheet.hairlineWidth * 2, backgroundColor: color.gray_200 }),
  SubTitle: text({ height: 18, fontSize: 13, lineHeight: 18, fontWeight: 'normal', color: color.gray_600 }),
  Action: text({ marginLeft: 6, fontSize: 12, lineHeight: 16, color: color.blue_500 }),
}))
