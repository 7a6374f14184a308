import type { Ref } from 'react'
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable, view } from '@/components/parts/Part'
import { AdMark } from '@/page/ad/card/AdMark'
import { AdVideo } from '@/page/ad/card/AdVideo'
import { adMediaSize } from '@/page/ad/card/adMediaSize'
import { CouponBand } from '@/page/ad/card/CouponBand'
import { getCouponDisplayData } from '@/page/ad/card/getCouponDisplayData'
import { ShakeHint } from '@/page/ad/card/ShakeHint'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props extends Pick<AdRecord, 'video' | 'coupon' | 'extra'> {
  /** The list starts its video. */
  ref?: Ref<InlineVideoHandle>
  /** The room that it has. */
  width: number
  /** Whose it is: a video goes on where it stopped. */
  id?: number | string
  imgList?: AdRecord['img_list']
  /** Says that it is an ad. */
  relation?: AdRecord['ad_mark']
  /** It stands larger than others. */
  zoom?: boolean
  /** The host listens: the member may shake the phone. */
  isStartShake?: boolean
  gotoDetail: (press: GestureResponderEvent) => void
  /** What it shows, for those who cannot see it. */
  label?: string
  style?: StyleProp<ViewStyle>
}

const gap = 4
const mostPictures = 3

const { Frame, Pictures, Picture } = makeParts(() => ({
  Frame: touchable({ borderRadius: 8, overflow: 'hidden' }, { width: (width: number) => ({ width }) }),
  // An upright one is narrower than its place.
  Pictures: view(
    { flexDirection: 'row', alignSelf: 'flex-start', gap, borderRadius: 8, overflow: 'hidden' },
    { aboveBand: { borderRadius: 0 } },
  ),
  Picture: netImage({}),
}))

/** The video of an ad, or else its pictures, and the coupon that it gives away. */
export function AdMedia(props: Props) {
  const { ref, width, id, video, relation, extra, zoom, isStartShake, gotoDetail, label, style } = props
  const imgList = props.imgList?.slice(0, mostPictures) ?? []
  const [first] = imgList
  const coupon = getCouponDisplayData(props.coupon)
  const hasVideo = Boolean(video?.url)
  if (!hasVideo && !first && !coupon) return null

  const name = label || '广告'
  const isLarge = zoom || Boolean(coupon)
  const side = Math.floor((width - gap * (imgList.length - 1)) / imgList.length)
  const sizeOf = (picture: NonNullable<typeof first>) =>
    imgList.length > 1 ? { width: side, height: side } : adMediaSize(picture, width, isLarge)
  return (
    <Frame width={width} activeOpacity={0.9} onPress={gotoDetail} style={style}>
      <Pictures aboveBand={Boolean(coupon)}>
        {video && hasVideo ? (
          <View accessibilityRole="image" accessibilityLabel={name}>
            <AdVideo ref={ref} id={id} video={video} size={adMediaSize(video, width, isLarge)} />
          </View>
        ) : (
          imgList.map((picture, place) => (
            <Picture
              // biome-ignore lint/suspicious/noArrayIndexKey: an ad may show a picture twice
              key={place}
              source={{ uri: picture.url }}
              accessibilityLabel={place === 0 ? name : undefined}
              style={sizeOf(picture)}
            />
          ))
        )}
        {relation ? <AdMark /> : null}
        {isStartShake ? <ShakeHint extra={extra} /> : null}
      </Pictures>
      {coupon ? <CouponBand coupon={coupon} /> : null}
    </Frame>
  )
}
