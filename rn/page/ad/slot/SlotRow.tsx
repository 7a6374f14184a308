/*
 * Lays out the frame of a slot from the outside in: the ground, the tinted wrapper, then the logo
 * with the lines, and the arrow at the end. A card hands in addresses and its lines as children,
 * and decides itself whether to draw at all.
 */
import type { ReactNode } from 'react'
import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import PromoteCardStyles from '@/page/ad/slot/PromoteCardStyles'
import { SlotGround } from '@/page/ad/slot/SlotGround'

interface Props {
  /**
   * Missing or empty, the logo is left out and the lines start at the padding.
   */
  icon?: string
  arrow: string
  /**
   * Left out, the arrow keeps the colours of its own picture.
   */
  arrowTint?: ColorValue
  /**
   * Makes the ground transparent, so that the page shows through the tint.
   */
  followsTheme?: boolean
  /** The lines keep away from the arrow. */
  narrow?: boolean
  /** Of the card. */
  style?: StyleProp<ViewStyle>
  /** The lines. */
  children: ReactNode
}

const { PromoteWrapper, PromoteContentByIcon, PromoteContent, LeftImg, RightContent, Arrow } = PromoteCardStyles

/** The row that most slots are. */
export const SlotRow = ({ icon, arrow, arrowTint, followsTheme, narrow, style, children }: Props) => (
  <SlotGround followsTheme={followsTheme}>
    <PromoteWrapper style={style}>
      <PromoteContentByIcon>
        <PromoteContent>
          {icon ? <LeftImg source={{ uri: icon }} resizeMode="contain" /> : null}
          <RightContent narrow={narrow}>{children}</RightContent>
        </PromoteContent>
        <Arrow source={{ uri: arrow }} tintColor={arrowTint} />
      </PromoteContentByIcon>
    </PromoteWrapper>
  </SlotGround>
)
