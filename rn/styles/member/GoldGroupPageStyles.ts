import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'
import { memberColor } from '@/styles/member/memberColor'

/** A page of entries in groups, under a row of icons, with one button that stays at the lower edge. */
export const GoldGroupPageStyles = makeParts((tokens, isDark) => ({
  TitleText: text({
    marginVertical: 20,
    fontSize: 18,
    textAlign: 'center',
    color: isDark ? memberColor.champagne : memberColor.brown,
  }),
  HeaderContainer: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 20,
    paddingHorizontal: vwv(68),
  }),
  HeaderItem: view({ alignItems: 'center', width: vwv(96) }),
  HeaderItemIcon: image({ width: vwv(90), height: vwv(90), marginBottom: 8 }),
  HeaderItemText: text({
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: isDark ? memberColor.champagne : memberColor.gold,
  }),
  GroupContainer: view({
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['bg-card'] : color.gray_000,
  }),
  GroupTitle: text({ marginBottom: 12, fontSize: 16, color: isDark ? tokens['common-primary'] : color.gray_900 }),
  Content: view({ paddingHorizontal: 12 }),
  BottomArea: view({
    position: 'absolute',
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    paddingTop: 16,
    paddingBottom: 32,
    backgroundColor: isDark ? tokens['bg-card'] : color.gray_000,
  }),
  ApplyButton: text({
    height: 44,
    paddingHorizontal: 22,
    borderRadius: 22,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 44,
    color: memberColor.brown,
    backgroundColor: memberColor.champagne,
  }),
}))
