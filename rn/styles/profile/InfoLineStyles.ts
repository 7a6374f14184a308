import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** One line of information. */
export const InfoLineStyles = makeParts(() => ({
  InfoLine: text({ fontSize: 14, lineHeight: 16, color: color.gray_900 }),
}))
