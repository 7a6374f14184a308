/*
 * Draws a banner picture with a label and a cross in its corner, and hands its presses to the
 * owner. Picture and corner are siblings, the corner lying on top, so a tap on the cross is not
 * also a press on the banner. The component keeps no state: after a close the owner has to take it
 * away.
 */
import { type ImageStyle, type StyleProp, type TextStyle, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { adLabel } from '@/page/ad/adLabel'
import { MarkArea } from '@/page/ad/template/MarkArea'
import type { AdRecord } from '@/page/record/ad/AdRecord'

/**
 * `round` is a variant that the picture switches on by a prop, here from `isUIV6`; it raises the
 * radius from 4 to 8.
 */
const { Picture, MarkText, Cross } = makeParts(() => ({
  Picture: netImage({ borderRadius: 4 }, { round: { borderRadius: 8 } }),
  MarkText: text({ fontSize: 10, lineHeight: 14, color: '#FFFFFF' }),
  Cross: view({ marginLeft: scaleSize(2) }),
}))

/**
 * Placed against the outer view, which has the size of the banner, so the corner takes no room
 * from the picture.
 */
const markPlace = {
  position: 'absolute',
  top: 4,
  right: 4,
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 14,
  paddingHorizontal: 4,
  borderRadius: 3,
  backgroundColor: 'rgba(0, 0, 0, 0.6)',
} as const

interface Props {
  /**
   * Just the fields read here, so an owner can pass a smaller object than a whole record.
   */
  adData?: Pick<AdRecord, 'img_list' | 'landing_url' | 'ad_mark' | 'close' | 'title' | 'brand'>
  width: number
  height: number
  imageStyle?: StyleProp<ImageStyle>
  markStyle?: StyleProp<TextStyle>
  /** The newer look, with rounder corners. */
  isUIV6?: boolean
  /** Its place among others. */
  index?: number
  /**
   * Called for an ad without a `landing_url` too, so the owner decides what such a press does.
   */
  handleBannerPress?: (landing_url: string, index?: number) => void
  /** Whoever holds it lets it be closed, if the ad does. */
  canShowClose?: boolean
  handlePressClose?: () => void
}

/** One wide ad, alone or in a carousel. What its taps do is up to whoever holds it. */
export function AdBannerItem({ adData = {}, width, height, index, canShowClose = false, ...props }: Props) {
  const { img_list, landing_url = '', ad_mark, close } = adData
  // Both the ad and the owner must agree. With `close` set but `canShowClose` left out, this is
  // false, and `MarkArea` gets this result in place of the ad's own `close`. If there is no
  // `ad_mark` either, the corner is not drawn at all.
  const canClose = Boolean(close) && canShowClose
  // Shared by the outer view and the picture. `imageStyle` comes after it, so an owner can
  // override the size of the picture alone.
  const size = { width, height }
  return (
    <View style={size}>
      <KTTouchableOpacity
        accessibilityLabel={adLabel(adData)}
        activeOpacity={0.9}
        pressThrottle={500}
        onPress={() => props.handleBannerPress?.(landing_url, index)}
      >
        <Picture
          // Without an address its place stays grey.
          source={{ uri: img_list?.[0]?.url ?? '' }}
          resizeMethod="resize"
          round={props.isUIV6}
          style={[size, props.imageStyle]}
        />
      </KTTouchableOpacity>
      {ad_mark || canClose ? (
        <MarkArea ad={{ ad_mark, close: canClose }} style={markPlace} onClose={() => props.handlePressClose?.()}>
          {ad_mark ? <MarkText style={props.markStyle}>广告</MarkText> : null}
          {canClose ? (
            <Cross>
              <IconPicture kind="close" size={scaleSize(12)} color="#FFFFFF" />
            </Cross>
          ) : null}
        </MarkArea>
      ) : null}
    </View>
  )
}
