import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

const title = { fontSize: 13, lineHeight: 18, color: '#999999' }

/** A white card: where it comes from, what it says, and a footer whose button stands at the right end. */
export const HeaderFooterCardStyles = makeParts(() => ({
  Card: touchable({ paddingHorizontal: 16, paddingTop: 16, paddingBottom: 10, backgroundColor: color.gray_000 }),
  CardHeader: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 8 }),
  CardHeaderTitle: text({ ...title, flexShrink: 1 }),
  CardContenText: text({ fontSize: 16, lineHeight: 24, color: '#333333' }),
  CardFooter: view({ flexDirection: 'row', alignItems: 'center', marginTop: 8 }),
  CardFootNote: text({ ...title, flex: 1 }),
  CardFootBtn: view({ justifyContent: 'center', height: 28, marginLeft: 12 }),
  CardFootBtnText: text({ fontSize: 12, fontWeight: 'bold', color: '#3a5cb0' }),
}))
