/*
 * Lays a card's slogan icon over the card's upper right, or draws nothing when there is no icon.
 */
import { Image } from 'react-native'

interface Props {
  card_slogan?: { icon?: string } | null
  /** With either, a control stands in the card's corner. */
  can_delete?: boolean | number
  /**
   * A 0 counts as no, like false: the icon then stands 10 from the edge instead of 50.
   */
  can_unwill?: boolean | number
}

const size = { position: 'absolute', top: 0, width: 40, height: 40 } as const
const besideControl = { right: 50 }
const atEdge = { right: 10 }

export const CardSloganIcon = ({ card_slogan, can_delete, can_unwill }: Props) =>
  card_slogan?.icon ? (
    <Image
      source={{ uri: card_slogan.icon }}
      resizeMethod="resize"
      style={[size, can_delete || can_unwill ? besideControl : atEdge]}
    />
  ) : null
