/*
 * Draws a network picture as a touchable banner, and nothing at all while the data or its address
 * is missing or empty. The words in the picture cannot be read aloud, so an owner that knows them
 * should pass a label; otherwise a general one is used.
 */
import type { ImageStyle, StyleProp } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { px2dpBy375 } from '@/core/device/screen'

interface Props {
  data?: { img?: string }
  style?: StyleProp<ImageStyle>
  onPress?: () => void
  /** What the picture says. */
  accessibilityLabel?: string
}

/**
 * Width and height go through one scale and the left margin through another, so each number has to
 * stay with its own helper.
 */
const { Picture } = makeParts(() => ({
  Picture: netImage({
    width: px2dpBy393(369),
    height: px2dpBy393(69),
    marginLeft: px2dpBy375(12),
    borderRadius: 8,
  }),
}))

/** A picture that leads on. */
export const PressableBanner = ({ data, style, onPress, accessibilityLabel = '查看活动' }: Props) =>
  data?.img ? (
    <KTTouchableOpacity activeOpacity={0.8} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <Picture source={{ uri: data.img }} resizeMode="cover" style={style} />
    </KTTouchableOpacity>
  ) : null
