/*
 * Makes the parts of a people row from the theme. The title and the names share one colour, a
 * token in the dark and a fixed grey in the light, so a change to it reaches both.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A titled row of people. */
export const AvatarListParts = makeParts((tokens, isDark) => {
  const color = isDark ? tokens['common-secondary'] : '#666666'
  return {
    CardTitle: text({ flex: 1, marginTop: 14, fontSize: 12, lineHeight: 16, color }),
    AvatarList: view({ flexDirection: 'row', marginTop: 10 }),
    AvatarBox: touchable({ flexDirection: 'column', alignItems: 'center', marginRight: 20 }),
    AvatarText: text({ width: 60, marginTop: 8, fontSize: 12, lineHeight: 16, textAlign: 'center', color }),
  }
})
