import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { KTImage } from '@/components/image/KTImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import type { AdCardHandle } from '@/page/ad/AdItem'
import { AdMark } from '@/page/ad/card/AdMark'
import { useAdCard } from '@/page/ad/card/useAdCard'
import type { StyleAdEntry } from '@/page/ad/StyleAdBlock'
import { useAdInView } from '@/page/ad/useAdInView'

interface Props {
  data: StyleAdEntry
}

const { Slide, Tap, Picture } = makeParts(() => ({
  Slide: view({ flex: 1 }),
  Tap: touchable({ flex: 1 }),
  Picture: part(KTImage, { width: '100%', height: '100%' }),
}))

/** One ad of a carousel. It fills its slide. */
export const AdBannerSlide = observer(function AdBannerSlide({ data: { style_ad } }: Props) {
  const card = useRef<AdCardHandle>(null)
  const { ad, root, onPressCard } = useAdCard({ ref: card, data: { newAdStyle: style_ad } })
  useAdInView(card, root)
  return (
    <Slide ref={root}>
      <Tap accessibilityLabel={ad.title || ad.brand || '广告'} activeOpacity={0.9} onPress={onPressCard}>
        <Picture source={{ uri: style_ad?.img?.turl }} />
      </Tap>
      {ad.ad_mark ? <AdMark /> : null}
    </Slide>
  )
})
