import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A card with a small grey title, and under it a text that ends in a dark pill. */
export const TitleRowCardStyles = makeParts(() => ({
  Card: view({ paddingHorizontal: 16, paddingVertical: 12 }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 8 }),
  Title: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: color.gray_600 }),
  ContentRow: view({ flexDirection: 'row', alignItems: 'center' }),
  Content: text({ flex: 1, fontSize: 14, lineHeight: 20, color: color.gray_900 }),
  Button: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 28,
    marginLeft: 12,
    borderRadius: 14,
    backgroundColor: '#383a4c',
  }),
  ButtonText: text({ fontSize: 12, fontWeight: 'bold', color: color.gray_000 }),
}))
