import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

/** A fact in a word or two: a city, a degree, a skill. In a row it gives way to the others. */
export const { GreyTag } = makeParts(tokens => ({
  GreyTag: text(
    {
      flexShrink: 1,
      maxWidth: '100%',
      paddingHorizontal: 6,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 20,
      color: tokens['common-secondary'],
      backgroundColor: tokens['tag-gray-bg'],
    },
    {
      small: { paddingHorizontal: 5, borderRadius: 2, fontSize: 11, lineHeight: 17 },
      large: { paddingHorizontal: 8, lineHeight: 22 },
      pale: { color: tokens['common-tertiary'] },
    },
  ),
}))
