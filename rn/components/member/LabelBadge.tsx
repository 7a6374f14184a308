/*
 * Draws a label picture that can be tapped, or nothing where its address is missing or empty.
 */
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { TapBox } from '@/components/touch/TapBox'

interface Props {
  data?: { icon?: { turl?: string } | null } | null
  onClickCard?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * With the picture's height of 14 this makes 13 + 14 + 13 = 40 to tap on; the sides gain nothing.
 */
const aroundLabel = { top: 13, bottom: 13 }
const size = { width: 36, height: 14 }

/** A label that the server gives as a picture. */
export const LabelBadge = ({ data, onClickCard, style }: Props) =>
  data?.icon?.turl ? (
    <TapBox accessibilityLabel="标签" hitSlop={aroundLabel} onPress={onClickCard} style={style}>
      <Image source={{ uri: data.icon.turl }} resizeMode="contain" style={size} />
    </TapBox>
  ) : null
