/*
 * Holds the looks of the levels as lists in which the place of an entry is its level. The themes
 * give the page backgrounds and, through levelTags, the labels and colours of the tabs; the card
 * pictures form a list of their own. Entries must therefore stay in order, and a new level goes at
 * the end.
 */
import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import card0 from '@/resource/growth/level/card0.png'
import card1 from '@/resource/growth/level/card1.png'
import card2 from '@/resource/growth/level/card2.png'
import card3 from '@/resource/growth/level/card3.png'
import card4 from '@/resource/growth/level/card4.png'
import card5 from '@/resource/growth/level/card5.png'
import card6 from '@/resource/growth/level/card6.png'
import card7 from '@/resource/growth/level/card7.png'
import card8 from '@/resource/growth/level/card8.png'
import page0 from '@/resource/growth/level/page0.png'
import page1 from '@/resource/growth/level/page1.png'
import page2 from '@/resource/growth/level/page2.png'
import page3 from '@/resource/growth/level/page3.png'
import page4 from '@/resource/growth/level/page4.png'
import page5 from '@/resource/growth/level/page5.png'
import page6 from '@/resource/growth/level/page6.png'
import page7 from '@/resource/growth/level/page7.png'
import shadow1 from '@/resource/growth/level/shadow1.png'
import shadow2 from '@/resource/growth/level/shadow2.png'

interface LevelTheme {
  rotary: { activeTagColor: string }
  /** Behind the whole page. */
  pageBg?: { uri: string }
}

/**
 * The page picture is resolved to a uri as the module loads, once for each theme.
 */
const theme = (activeTagColor: string, page: ImageSourcePropType): LevelTheme => ({
  rotary: { activeTagColor },
  pageBg: { uri: getResourceUri({ url: page }) },
})

/** From V0 on. */
export const THEME_CONFIG: readonly LevelTheme[] = [
  theme('#E3E7F0', page0),
  theme('#D6E4FA', page1),
  theme('#FFDDA1', page2),
  theme('#C2E9FA', page3),
  theme('#BCD1FF', page4),
  theme('#A9BFFF', page5),
  theme('#D8CBFF', page6),
  theme('#FFCDBB', page7),
]

/**
 * The entry at index 3 becomes the label V3 with the colour #C2E9FA. The level centre cuts its
 * tabs from this list and uses the labels as keys, so it can show no more levels than there are
 * themes.
 */
export const levelTags = THEME_CONFIG.map(({ rotary }, level) => ({
  label: `V${level}`,
  activeColor: rotary.activeTagColor,
}))

interface CardLook {
  background: ImageSourcePropType
  /** Reaches beyond the card's edges. */
  shadow?: ImageSourcePropType
}

/**
 * Has nine entries, one more than the themes. Only levels 1 and 2 have a shadow, so a reader of
 * this list must cope without one.
 */
export const cardLooks: readonly CardLook[] = [
  { background: card0 },
  { background: card1, shadow: shadow1 },
  { background: card2, shadow: shadow2 },
  { background: card3 },
  { background: card4 },
  { background: card5 },
  { background: card6 },
  { background: card7 },
  { background: card8 },
]
