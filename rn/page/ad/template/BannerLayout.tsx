/*
 * Draws the first picture as a pressable banner, with the mark as a sibling after it, not a child,
 * so that a press on the cross does not reach the banner. With `autoSetHeight` the height follows
 * the banner's real width, which is known only after the first layout. Otherwise it comes from the
 * content width alone, whatever the picture's size.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { Text } from '@/core/theme/Text'
import { MarkArea } from '@/page/ad/template/MarkArea'
import type { LayoutProps } from '@/page/ad/template/TemplateLook'
import { contentWidth, heightAt } from '@/page/ad/template/templateSizes'
import { useTemplateStyles } from '@/page/ad/template/useTemplateStyles'

/**
 * The picture fills the banner, so the height is set in one place only, on the banner.
 */
const { Banner, Picture } = makeParts(() => ({
  Banner: touchable({ width: '100%' }, { height: (height: number) => ({ height }) }),
  Picture: netImage({ width: '100%', height: '100%' }, { radius: (borderRadius: number) => ({ borderRadius }) }),
}))

/** One wide picture with its mark on it. */
export function BannerLayout({ ad, autoSetHeight, imageStyle, markStyle, radius, onPress, onClose }: Props) {
  const styles = useTemplateStyles()
  // The function itself is passed, so React calls it for the first render only, and that guess
  // serves until `onLayout` brings the measured width. The new height does not change the width,
  // so the next layout sets the same number and React stops there.
  const [adWidth, setAdWidth] = useState(contentWidth)
  const [picture] = ad.pictures
  return (
    <View>
      <Banner
        accessibilityLabel={ad.text?.trim() || '广告'}
        activeOpacity={0.9}
        height={autoSetHeight ? heightAt(adWidth, picture) : heightAt(contentWidth())}
        onLayout={({ nativeEvent }) => setAdWidth(nativeEvent.layout.width)}
        pressThrottle={500}
        onPress={onPress}
      >
        <Picture source={{ uri: picture?.url }} resizeMode="contain" radius={radius} style={imageStyle} />
      </Banner>
      <MarkArea ad={ad} style={ad.ad_mark || ad.close ? styles.markTopLeftStyle : styles.markNone} onClose={onClose}>
        {ad.ad_mark ? <Text style={[styles.markLabelTopLeftText, markStyle]}>广告</Text> : null}
        {ad.close ? <IconPicture kind="close" size={scaleSize(16)} color="#FFFFFF" /> : null}
      </MarkArea>
    </View>
  )
}

/**
 * The radius is required here, while the common layout props do not have it.
 */
interface Props extends LayoutProps {
  radius: number
}
