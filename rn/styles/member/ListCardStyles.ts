import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'

/** A row on a card of its own: an icon, words and a tag, and a grade. */
export const ListCardStyles = makeParts((tokens, isDark) => ({
  CardWrap: view({ paddingVertical: 4 }),
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: netImage({ width: 16, height: 16, marginRight: 8 }),
  CardInfo: view({ flex: 1 }),
  Desc: text({ fontSize: 12, lineHeight: 18, color: isDark ? tokens['common-tertiary'] : '#afb1bc' }),
  Tag: text({
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: isDark ? tokens['common-secondary'] : '#6e727a',
    backgroundColor: tokens['tag-gray-bg'],
  }),
  CardGrade: view({ flexDirection: 'row', alignItems: 'center' }),
}))
