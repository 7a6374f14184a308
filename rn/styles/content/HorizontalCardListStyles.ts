import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'

/** A titled block of cards that scroll sideways. A card keeps its size, whatever it says. */
export const HorizontalCardListStyles = makeParts(() => ({
  TitleContainer: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 12,
  }),
  TitleTxt: text({ flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#222222' }),
  ScrollContainer: scrollView({ paddingLeft: 16, paddingRight: 8, paddingBottom: 16 }),
  CardContainer: touchable({
    width: 260,
    height: 111,
    marginRight: 8,
    padding: 12,
    borderRadius: 6,
    backgroundColor: '#f8f8fa',
  }),
  CardTxtWrap: view({ flex: 1, overflow: 'hidden' }),
  CardFooterWrap: view({ flexDirection: 'row', alignItems: 'center', marginTop: 8 }),
  LineView: view({ height: 0.5, backgroundColor: '#EEEEEE' }),
}))
