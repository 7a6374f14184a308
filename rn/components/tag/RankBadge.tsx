/*
 * Draws a picture and one line of text in a pressable box, or nothing when the text is null or
 * empty.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { RankParts } from '@/components/tag/RankParts'
import rank from '@/resource/kit/badge/rank.png'

interface Props {
  text?: string | null
  clickCallback?: () => void
  style?: StyleProp<ViewStyle>
  content_style?: StyleProp<TextStyle>
}

/**
 * Adds 10 to the touch area above and below without moving the layout; the sides get nothing.
 */
const aroundBadge = { top: 10, bottom: 10 }
const { RankWrapper, RankIcon, RankText } = RankParts

export const RankBadge = ({ text, clickCallback, style, content_style }: Props) =>
  text ? (
    <RankWrapper hitSlop={aroundBadge} onPress={clickCallback} style={style}>
      <RankIcon source={rank} resizeMode="contain" />
      <RankText numberOfLines={1} style={content_style}>
        {text}
      </RankText>
    </RankWrapper>
  ) : null
