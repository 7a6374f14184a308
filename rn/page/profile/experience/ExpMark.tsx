import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

/** A word on how a job or studies stand, such as "审核中". */
export const { ExpMark } = makeParts((tokens, isDark) => ({
  ExpMark: text(
    {
      paddingHorizontal: 5,
      borderRadius: 4,
      fontSize: 11,
      lineHeight: 18,
      color: tokens['common-secondary'],
      backgroundColor: tokens['tag-gray-bg'],
      overflow: 'hidden',
    },
    {
      verified: { color: tokens['common-blue'], backgroundColor: tokens['common-blue-bg'] },
      wrong: { color: tokens['common-red'], backgroundColor: isDark ? '#3A1C22' : '#FFECEE' },
    },
  ),
}))
