import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { memberColor } from '@/styles/member/memberColor'

/** How offers are described. */
export const DescParts = makeParts((tokens, isDark) => ({
  Desc: text({ fontSize: 12, fontWeight: '600', color: tokens['common-text-white'] }),
  Desc2: text({ marginTop: 12, fontSize: 13, lineHeight: 19, color: tokens['common-primary'] }),
  HighlightBoldText: text({ fontWeight: 'bold', color: isDark ? memberColor.champagne : memberColor.gold }),
}))
