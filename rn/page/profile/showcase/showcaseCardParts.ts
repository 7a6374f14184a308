/*
 * Supplies the styled pieces from which ShowcaseCard is built, coloured by theme tokens and, in a
 * few places, by whether the theme is dark.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

export const ShowcaseCardParts = makeParts((tokens, isDark) => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 56,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tokens['bg-page'],
  }),
  Icon: image({ width: 40, height: 40 }),
  Lines: view({ flex: 1, gap: 3 }),
  Title: text({ fontSize: 14, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', height: 17, overflow: 'hidden' }),
  Tag: text({
    height: 17,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 17,
    color: tokens['vip-text'],
    backgroundColor: isDark ? tokens['common-border'] : '#FCF8F2',
  }),
  Separator: view({
    width: 1,
    height: 8,
    marginHorizontal: 6,
    backgroundColor: isDark ? tokens['common-disabled'] : '#D1D3DE',
  }),
  Note: text({ fontSize: 12, lineHeight: 20, color: tokens['common-secondary'] }),
}))
