/*
 * Sets the words and one picture side by side in a single button, with the mark row below it. The
 * row stands outside the button, so closing the ad does not open it. The side of the picture
 * decides its margin, the direction of the row and how many lines the words may have.
 */
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { AdMarkRow } from '@/page/ad/template/AdMarkRow'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { useTemplateStyles } from '@/page/ad/template/useTemplateStyles'

/**
 * `flat` replaces the whole size, 242 by 136 instead of 216 by 144, and the words take the width
 * that is left.
 */
const { Picture, Words } = makeParts(() => ({
  Picture: netImage(
    { width: scaleSize(216), height: scaleSize(144) },
    {
      flat: { width: scaleSize(242), height: scaleSize(136) },
      left: { marginRight: scaleSize(20) },
      right: { marginLeft: scaleSize(28) },
    },
  ),
  Words: text({ flex: 1 }),
}))

/**
 * Turns the row around while the words stay first among the children, so one order of elements
 * serves both sides.
 */
const mirrored = { flexDirection: 'row-reverse' } as const

/** A text with a picture beside it. */
export function SingleImageLayout(props: LayoutProps) {
  // The default of 2 lines counts only with the picture on the left.
  const { ad, imageDirection = 'right', imageStyle, textLine = 2, textStyle, onPress } = props
  const styles = useTemplateStyles()
  const isLeft = imageDirection === 'left'
  // A text of nothing but spaces becomes empty, and the label then falls back to 广告.
  const words = ad.text?.trim()

  return (
    <View>
      <KTTouchableOpacity
        accessibilityLabel={words || '广告'}
        activeOpacity={0.9}
        style={[styles.singleImageContent, isLeft && mirrored]}
        pressThrottle={500}
        onPress={onPress}
      >
        <Words numberOfLines={isLeft ? textLine : 3} style={[styles.text, textStyle]}>
          {words}
        </Words>
        <Picture
          source={{ uri: ad.pictures[0]?.url }}
          flat={ad.adaptType === 1}
          left={isLeft}
          right={!isLeft}
          style={[styles.singleImage, imageStyle]}
        />
      </KTTouchableOpacity>
      <AdMarkRow {...props} />
    </View>
  )
}
