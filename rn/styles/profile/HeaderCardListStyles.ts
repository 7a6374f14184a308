import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A list of cards of one height, whatever they say: a header with a picture, and a text. */
export const HeaderCardListStyles = makeParts(() => ({
  Wrap: scrollView({ padding: 12, backgroundColor: color.gray_100 }),
  Card: view({
    height: 183,
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: color.gray_000,
  }),
  CardHeader: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 12 }),
  CardHeaderContent: touchable({ flex: 1, marginLeft: 12 }),
  Title: text({ fontSize: 15, lineHeight: 20, fontWeight: '500', color: color.gray_900 }),
  SubTitle: text({ marginTop: 2, fontSize: 12, color: color.gray_700 }),
  CardContent: text({ fontSize: 14, lineHeight: 20, fontWeight: 'normal', color: color.gray_900 }),
}))
