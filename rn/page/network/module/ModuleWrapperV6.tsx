/*
 * Draws a tappable row that spreads its children to both ends, in one of two looks. The base look
 * has fixed side margins and a flat ground. isV6Style exchanges the side margins, side paddings,
 * gap below and background for the shared layout constants and the card colour, while the height
 * and the corners stay.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import {
  NETWORK_V6_MODULE_BETWEEN_GAP,
  NETWORK_V6_MODULE_MARGIN_LEFT,
  NETWORK_V6_MODULE_MARGIN_RIGHT,
  NETWORK_V6_MODULE_PADDING_LEFT,
  NETWORK_V6_MODULE_PADDING_RIGHT,
} from '@/page/network/module/moduleLayout'

interface Props {
  style?: StyleProp<ViewStyle>
  /**
   * Left out, the base look applies, with 16 at the sides and 8 below.
   */
  isV6Style?: boolean
  onClick?: () => void
  children?: ReactNode
}

const { Block } = makeParts((tokens, isDark) => ({
  Block: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 51,
      marginLeft: 16,
      marginRight: 16,
      marginBottom: 8,
      paddingTop: 0,
      paddingLeft: 16,
      paddingRight: 16,
      borderRadius: 8,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
    },
    {
      isV6Style: {
        marginLeft: NETWORK_V6_MODULE_MARGIN_LEFT,
        marginRight: NETWORK_V6_MODULE_MARGIN_RIGHT,
        marginBottom: NETWORK_V6_MODULE_BETWEEN_GAP,
        paddingLeft: NETWORK_V6_MODULE_PADDING_LEFT,
        paddingRight: NETWORK_V6_MODULE_PADDING_RIGHT,
        backgroundColor: tokens['bg-card'],
      },
    },
  ),
}))

/** A block of the older network tab that is one row, and leads on when it is tapped. */
export default function ModuleWrapperV6({ style, isV6Style, onClick, children }: Props) {
  // Without onClick the row remains a touchable, as nothing disables it.
  return (
    <Block isV6Style={isV6Style} style={style} pressThrottle={500} onPress={onClick}>
      {children}
    </Block>
  )
}
