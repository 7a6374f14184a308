import type { TextStyle } from 'react-native'
import type { Attributes } from '@/components/richText/markup/MarkupTree'
import { scaleSize } from '@/components/scale/design750'

/** Members write markup too: nobody may fill the screen with one letter. */
const largestSize = 60

/** How a run is drawn, over the style of the text around it. */
export function parseStyle({ t, cs, bg, f, mf, bf }: Attributes): TextStyle {
  const style: TextStyle = {}
  if (String(t) === '1') style.color = '#1C4781'
  if (cs) style.color = String(cs)
  if (bf !== undefined || mf !== undefined) style.fontWeight = 'bold'
  if (bg) style.backgroundColor = String(bg)

  const size = Number(mf || f || bf)
  if (size > 0 && size <= largestSize) style.fontSize = scaleSize(2 * size)
  return style
}
