import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A row of tabs, of which one may carry a word in a bubble at its corner. */
export const BadgeTabBarStyles = makeParts(tokens => ({
  CardBg: view({ backgroundColor: 'transparent' }),
  TabWrap: view({ flexDirection: 'row', alignItems: 'center', height: 49, paddingHorizontal: 12 }),
  ItemTabWrapper: touchable({ position: 'relative', marginRight: 23 }),
  ItemTab: view({ alignItems: 'center', justifyContent: 'center' }),
  ItemTabText: text(
    { fontSize: 15, fontWeight: '400', color: tokens['common-secondary'] },
    { active: { fontWeight: '500', color: tokens['common-primary'] } },
  ),
  ItemTabBorder: view(
    { width: 20, height: 2, marginTop: 4, backgroundColor: 'transparent' },
    { active: { backgroundColor: tokens['common-primary'] } },
  ),
  RecommandWrap: view({
    position: 'absolute',
    top: -10,
    right: -25,
    width: 26,
    height: 16,
    borderRadius: 8,
    borderBottomLeftRadius: 0,
    backgroundColor: '#FF4D3C',
  }),
  RecommandBadge: text({ fontSize: 10, lineHeight: 16, textAlign: 'center', color: tokens['common-text-white'] }),
}))
