import { useRef } from 'react'
import { AdVideo } from '@/page/ad/card/AdVideo'
import { ColumnAdView } from '@/page/ad/card/ColumnAdView'
import { type ColumnAd, type ColumnAdProps, useColumnAd } from '@/page/ad/card/useColumnAd'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface VideoAd extends ColumnAd {
  video?: AdRecord['video']
}

/** An ad with a video in a list of two columns. It plays as soon as it comes into view. */
export function AiTrendVideoAdCard(props: ColumnAdProps<VideoAd>) {
  const { feedData: ad, contentWidth: width, imageHeight: height } = props
  const player = useRef<InlineVideoHandle>(null)
  const { root, onPress } = useColumnAd(ad, () => player.current?.playVideo())
  return (
    <ColumnAdView {...props} ref={root} onPress={onPress}>
      {ad.video ? <AdVideo ref={player} id={ad.id} video={ad.video} size={{ width, height }} /> : null}
    </ColumnAdView>
  )
}
