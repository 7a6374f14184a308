import { Dimensions } from 'react-native'

interface Column {
  /** How much of the window's width lies beside the column, its card's paddings included. */
  beside: number
  showTopTen?: boolean
  scene?: string
}

/** The extra side margin of a list. No list has one at present. */
export const getCardABMargin = (_scene?: string) => 0

/** Of the pictures, the video and what else fills the content column of a card. */
export function columnWidth({ beside, showTopTen, scene }: Column) {
  const { width } = Dimensions.get('window')
  return Math.min(width - (showTopTen ? 20 + 56 : 40 + getCardABMargin(scene)), width - beside)
}
