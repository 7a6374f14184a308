import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** The head of a company's jobs that one of its people spreads. */
export const PromotionHeaderStyles = makeParts(tokens => ({
  HeaderWrapper: view({}),
  ContentWrapper: view({ width: 197, marginTop: BAR_HEIGHT + 13, marginLeft: 20 }),
  PageTitleText: text({ fontSize: 20, fontWeight: '500', lineHeight: 28, color: tokens['common-primary'] }),
  SubTitle1Text: text({ marginTop: 10, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  PromotionPersionView: view({ flexDirection: 'row', alignItems: 'center', marginTop: 16 }),
  PromotionPersionInfo: text({ marginLeft: 6, fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
  ListFilterContainer: view({
    marginTop: 18,
    paddingHorizontal: 10,
    paddingBottom: 7,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
}))
