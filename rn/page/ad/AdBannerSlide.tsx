/*
 * Draws one carousel picture as a pressable ad. The block from the entry is passed to the card
 * hook as a new style ad, and the hook returns the ad, the root ref and the press handler. The
 * same card ref and root go to the in-view hook, which ties the slide's visibility to that card.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import type { AdCardHandle } from '@/page/ad/AdItem'
import { adLabel } from '@/page/ad/adLabel'
import { AdMark } from '@/page/ad/card/AdMark'
import { useAdCard } from '@/page/ad/card/useAdCard'
import { useAdInView } from '@/page/ad/useAdInView'
import type { StyleAdEntry } from '@/page/record/ad/StyleAdBlock'

interface Props {
  data: StyleAdEntry
  height: number
}

/**
 * The width fills the slide, while the height comes in as a property, since the carousel gives all
 * its slides the same one.
 */
const { Picture } = makeParts(() => ({
  Picture: netImage({ width: '100%' }, { height: (height: number) => ({ height }) }),
}))

/** One ad of a carousel. */
export const AdBannerSlide = observer(function AdBannerSlide({ data: { style_ad }, height }: Props) {
  const card = useRef<AdCardHandle>(null)
  const { ad, root, onPressCard } = useAdCard({ ref: card, data: { newAdStyle: style_ad } })
  useAdInView(card, root)
  return (
    <View ref={root}>
      <KTTouchableOpacity accessibilityLabel={adLabel(ad)} activeOpacity={0.9} onPress={onPressCard}>
        <Picture height={height} source={{ uri: style_ad?.img?.turl }} />
      </KTTouchableOpacity>
      {ad.ad_mark ? <AdMark /> : null}
    </View>
  )
})
